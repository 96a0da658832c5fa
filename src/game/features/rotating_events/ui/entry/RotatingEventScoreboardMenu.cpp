/*
 * Shows the final ranking of an ended event, with the player's own place and the way out. On
 * PreShow the menu asks its service for a fresh model, fills the labels from it and offers either
 * the claim or the continue button. The model derives place, rank and rewards from the player's
 * own row in the ranking, and copes with there being none. A click goes to the service, which
 * claims the rewards, opens the menu for selecting one, or leaves the event.
 */
#include "game/features/rotating_events/ui/entry/RotatingEventScoreboardMenu.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

// Caches nothing: each question about the player's place or rank builds the ranking rows again
// through LocalRankingModel. Callers that need the row more than once should keep it, as PreShow
// does.
class RotatingEventScoreboardMenuUIModel : public IRotatingEventScoreboardMenuUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<RotatingEventScoreboardMenuUIModel>& type) {
        INJECT(_rankingUISettings, _rankingService);
    }

    bool HasLocalUserRewards() const override {
        // A selectable reward alone is enough, and the fixed rewards are looked up just when there
        // is none.
        return HasSelectableReward() || !_rankingService->GetRewardsForPosition(EventId(), Place()).IsEmpty();
    }

    bool HasSelectableReward() const override {
        return !_rankingService->GetSelectableRewardsForPosition(EventId(), Place()).IsEmpty();
    }

    Color PositionTitleColor() const override { return _rankingUISettings->GetRankSettings(Rank())->LabelsColor; }
    std::string PositionTitle() const override { return RankText("UI_SCOREBOARD_{0}_TITLE"); }
    std::string PositionInfo() const override { return RankText("UI_SCOREBOARD_{0}_INFO"); }

    List<Ref<IRankingWidgetUIModel>> RankingModels() const override {
        return QuestRotatingEventRankingWidgetUIModel::CreateRows(*_diContainer, /*isFinal=*/true);
    }

    Ref<IRankingWidgetUIModel> LocalRankingModel() const override {
        // Searches a newly built list, so the row returned is not an object from an earlier
        // RankingModels call.
        return QuestRotatingEventRankingWidgetUIModel::FindLocalRow(RankingModels());
    }

private:
    // The ranked event's id rather than the current event's, since the scoreboard is about the
    // event that was ranked.
    std::string EventId() const { return _rotatingEventsService->RankedEventStaticId(); }
    // The rank's enum name fills the gap in the key, so each rank needs a title and an info text
    // of its own in the localization.
    std::string RankText(const char* keyFormat) const { return Localization::Get(Format(keyFormat, EnumName(Rank()))); }

    // Turns the position, which counts from 1, into an index from 0 for the reward lookups:
    // position 1 gives 0 and position 10 gives 9. A player without a row gets -1.
    int Place() const {
        const auto row = LocalRankingModel();
        return row ? row->Position() - 1 : -1;
    }

    eRankingRank Rank() const {
        const auto row = LocalRankingModel();
        // A player without a row takes the STANDARD rank, so that title, info and color still have
        // something to show.
        return row ? row->Rank() : eRankingRank::STANDARD;
    }

    Inject<RankingUISettings> _rankingUISettings;
    Inject<RotatingEventRankingService> _rankingService;
};

class RotatingEventScoreboardMenuUIService : public IRotatingEventScoreboardMenuUIService {
public:
    static void Describe(Type<RotatingEventScoreboardMenuUIService>& type) {
        INJECT(_diContainer, _uiSystem, _rotatingEventsUIService);
    }

    Ref<IRotatingEventScoreboardMenuUIModel> GetMenuUIModel() const override {
        return _diContainer->Create<RotatingEventScoreboardMenuUIModel>();
    }

    void ClaimRankingRewards(bool needsToSelect) override {
        if (needsToSelect) {
            // The selection menu opens from the callback of the hiding, not right after the call.
            _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->ShowSelectableTokensRewardMenu(); }});
        } else {
            _rotatingEventsUIService->ClaimRankingAndLeave({});
        }
    }

    void ContinueWithoutRewards() override {
        // Leaves the event from the hide callback and marks it as settled, as there is nothing to
        // claim.
        _uiSystem->HideTopMostMenu({this, [this] { _rotatingEventsUIService->LeaveEndedEvent(/*isSettled=*/true); }});
    }

private:
    Inject<Container> _diContainer;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

REGISTER(RotatingEventScoreboardMenuUIModel);
REGISTER(RotatingEventScoreboardMenuUIService);
BIND_UI_SERVICE(IRotatingEventScoreboardMenuUIService, RotatingEventScoreboardMenuUIService);

DESCRIBE(RotatingEventScoreboardMenu) {
    INJECT(_menuService);
    FIELDS(_notRankedPosition, _positionTitleLabel, _positionInfoLabel, _positionLabel);
    PARTS(_ranking, _claimButton, _continueButton);
}

void GalvoraUISystem::ShowRotatingEventScoreboardMenu() {
    ShowMenu(GetMenu<RotatingEventScoreboardMenu>());
}

void RotatingEventScoreboardMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    // Reads _model at the time of the click, so it uses the model from the latest PreShow although
    // the subscription may be older.
    Listen(_claimButton->onClick, {this, [this] { _menuService->ClaimRankingRewards(_model->HasSelectableReward()); }});
    Listen(_continueButton->onClick, {this, [this] { _menuService->ContinueWithoutRewards(); }});
}

void RotatingEventScoreboardMenu::PreShow() {
    MarketMenu::PreShow();
    _model = _menuService->GetMenuUIModel();
    const Ref<IRankingWidgetUIModel> own = _model->LocalRankingModel();
    const bool hasRewards = _model->HasLocalUserRewards();

    _positionTitleLabel->SetText(_model->PositionTitle());
    _positionTitleLabel->SetColor(_model->PositionTitleColor());
    _positionInfoLabel->SetText(_model->PositionInfo());
    _positionLabel->SetText(own ? NumberUtils::ToReadableValue(own->Position()) : "-");
    // Exactly one of the two buttons is on, so there is one way out in either case.
    _claimButton->GetNode().SetActive(hasRewards);
    _continueButton->GetNode().SetActive(!hasRewards);
    // Depends on rewards, not on having a row. A player at position 500 without rewards sees both
    // this and the number 500.
    _notRankedPosition->SetActive(!hasRewards);

    // The own row is handed over just when it has rewards, and null stands for the other case.
    _ranking->Show(_model->RankingModels(), hasRewards ? own : nullptr);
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

} // namespace game
