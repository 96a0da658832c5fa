/*
 * Shows the popup that offers another round, but only once the minigame's frame is ready for it.
 * ShowWhenFree stores the id and starts a routine that polls the frame each frame; when the popup
 * opens, PreShow builds the model and Refresh fills the widgets. The buttons go straight to the
 * menu service, except that a lack of tickets leads to the ticket shop.
 */
#include "game/features/minigames/ui/MinigamePlayAgainMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/minigames/ui/MinigameNextRewardWidget.h"
#include "game/features/minigames/ui/MinigamePlayAgainMenuUIService.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/minigames/ui/SpecificTicketResourceWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(MinigamePlayAgainMenu) {
    INJECT(_menuService, _uiService);
    FIELDS(_illustrationImage, _rewardsLabel, _currentProgressLabel, _maxProgressLabel, _maxSlash);
    PARTS(_exitButton, _playAgainButton, _nextRewardWidget, _triesWidget);
}

void MinigamePlayAgainMenu::ShowWhenFree(const std::string& minigameUniqueId) {
    // A second request is dropped while the first still waits or the popup is already in the
    // stack, so the stored id cannot change under it.
    if (!_showing.IsRunning() && !UiSystem->IsInStack(*this)) {
        _minigameUniqueId = minigameUniqueId;
        _showing = StartLastingRoutine(WaitAndShow());
    }
}

void MinigamePlayAgainMenu::Refresh() {
    // The service returns no model for a minigame without an event, and the widgets then keep what
    // they had.
    if (!_model) {
        return;
    }
    const Ref<IMinigameRewardsUIModel> rewards = _model->Rewards();
    // With two of five rewards collected there is still a goal, so the slash and the maximum are
    // shown. With five of five they are hidden and the label gives the collected count instead.
    const bool hasGoal = rewards->RewardsCollected() < rewards->TotalRewardsAmount();
    _illustrationImage->SetSprite(_model->Illustration());
    _playAgainButton->SetCost(_model->Cost());
    ShowModel(*_triesWidget, _model->Tries());
    ShowModel(*_nextRewardWidget, rewards);
    _rewardsLabel->SetText(hasGoal
                               ? Localization::Get("UI_MINIGAME_NEXT_REWARD")
                               : Localization::GetFormatted("UI_REWARDS_COLLECTED_FORMAT", rewards->RewardsCollected(),
                                                            rewards->TotalRewardsAmount()));
    _maxSlash->SetActive(hasGoal);
    _maxProgressLabel->GetNode().SetActive(hasGoal);
    _currentProgressLabel->SetText(NumberUtils::ToReadableValue(_model->CurrentProgressAmount()));
    _maxProgressLabel->SetText(NumberUtils::ToReadableValue(_model->MaxProgressAmount()));
}

void MinigamePlayAgainMenu::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_exitButton->onClick, {_menuService, &IMinigamePlayAgainMenuUIService::ExitMinigame});
    Listen(_playAgainButton->onClick, {_menuService, &IMinigamePlayAgainMenuUIService::PlayAgain});
    // The model is read at the moment of the click, so the handler follows whichever model the
    // last PreShow created.
    _playAgainButton->SetNoResourcesAction(
        {this, [this] { _menuService->ShowMissingResourcesMenu(_model->MinigameId()); }});
}

void MinigamePlayAgainMenu::PreShow() {
    PopupMenu::PreShow();
    _model = _menuService->GetMenuUIModel(_minigameUniqueId);
    Refresh();
}

Routine MinigamePlayAgainMenu::WaitAndShow() {
    const Ref<MinigameMenu> frame = UiSystem->GetMenu<MinigameMenu>();
    const auto isFree = [&] {
        return frame->HasFocus() && frame->CanClose() && !frame->IsLoading && !_uiService->IsClaimingReward();
    };
    // Waits at least one frame before the first test. The loop ends when the frame is free or has
    // left the stack, so closing the minigame also ends the wait.
    do {
        co_await NextFrame();
    } while (UiSystem->IsInStack(*frame) && !isFree());
    // The loop has two ways out, and the popup may open just for the one where the minigame is
    // still there.
    if (UiSystem->IsInStack(*frame)) {
        UiSystem->ShowMenu(*this);
    }
}

void GalvoraUISystem::ShowMinigamePlayAgainMenu(const std::string& minigameId) {
    GetMenu<MinigamePlayAgainMenu>().ShowWhenFree(minigameId);
}

} // namespace game
