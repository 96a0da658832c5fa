/*
 * Shows the final ranking and offers one way out of it. PreShow fetches a new model before Refresh
 * reads it, and Refresh shows either the claim button or the continue button. Both hand over to
 * the menu service, which closes the menu and carries on with the end of the event.
 */
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIModel.h"
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIService.h"
#include "game/features/rotating_events/ui/ranking/EventRankingListWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RotatingEventScoreboardMenu) {
    INJECT(_menuService);
    FIELDS(_notRankedPosition, _positionTitleLabel, _positionInfoLabel, _positionLabel);
    PARTS(_ranking, _claimButton, _continueButton);
}

void RotatingEventScoreboardMenu::Refresh() {
    const Ref<IRankingWidgetUIModel> own = _model->LocalRankingModel();
    _positionTitleLabel->SetText(_model->PositionTitle());
    _positionTitleLabel->SetColor(_model->PositionTitleColor());
    _positionInfoLabel->SetText(_model->PositionInfo());
    // Without a row of their own the player sees a dash for the position.
    _positionLabel->SetText(own ? NumberUtils::ToReadableValue(own->Position()) : "-");

    // This one flag drives both buttons, the not-ranked node and the list, so they cannot
    // disagree. Without rewards the list gets no own row, even if the player has a position.
    const bool hasRewards = _model->HasLocalUserRewards();
    _claimButton->GetNode().SetActive(hasRewards);
    _continueButton->GetNode().SetActive(!hasRewards);
    _notRankedPosition->SetActive(!hasRewards);
    _ranking->Show(_model->RankingModels(), hasRewards ? own : nullptr);
}

void RotatingEventScoreboardMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_claimButton->onClick, {this, &RotatingEventScoreboardMenu::OnClaimClicked});
    Listen(_continueButton->onClick, {this, [this] { _menuService->ContinueWithoutRewards(); }});
}

void RotatingEventScoreboardMenu::PreShow() {
    MarketMenu::PreShow();
    _model = _menuService->GetMenuUIModel();
    _ranking->SetPrizeInfoSource(*_menuService);
    Refresh();
    // Follows Refresh, so that the list already holds the rows of this showing when it is
    // scrolled.
    _ranking->ScrollToTop();
}

void RotatingEventScoreboardMenu::PostShow() {
    MarketMenu::PostShow();
    _ranking->RefreshArrows();
}

void RotatingEventScoreboardMenu::PreHide() {
    MarketMenu::PreHide();
    _ranking->HidePrizeInfo();
}

void RotatingEventScoreboardMenu::OnClaimClicked() {
    // The flag tells the service whether a reward must be chosen before anything is claimed.
    _menuService->ClaimRankingRewards(_model->EventID(), _model->HasSelectableReward());
}

void GalvoraUISystem::ShowRotatingEventScoreboardMenu() {
    ShowMenu(GetMenu<RotatingEventScoreboardMenu>());
}

} // namespace game
