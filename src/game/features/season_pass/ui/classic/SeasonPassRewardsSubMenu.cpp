/*
 * Shows the reward tracks with the point total, the progress bar and the final reward. RefreshData
 * fetches the current pass and rebuilds the rows, and it has to run first because the other
 * methods read the stored pass without testing it. Refresh only updates what is already there.
 * Once the show animation has ended, the list scrolls to the step the player is working on, and
 * claiming the final reward updates just that part of the page.
 */
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/classic/FinalGrandRewardButton.h"
#include "game/features/season_pass/ui/classic/SeasonPassRewardStepDisplayer.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

/// The two tracks, which climb towards the final reward.
class SeasonPassRewardsSubMenu : public SubMenu {
public:
    static void Describe(Type<SeasonPassRewardsSubMenu>& type);

    void RefreshData() override {
        // Stored before Refresh runs, which reads the points and the progress from it.
        _pass = _seasonPassSystem->GetCurrentSeasonPass();
        _stepDisplayer->SetData();
        Refresh();
    }

    void Refresh() override {
        _totalPointsLabel->SetText(std::to_string(_pass->Model()->SeasonPassPoints));
        _stepDisplayer->RefreshWidgets();
        _progressBar->SetNormalizedValue(WeightedProgress());
        RefreshFinalRewardWidget();
    }

private:
    static constexpr float ScrollSeconds = 0.5f;

    void InitializeInternal() override { _stepDisplayer->Initialize(); }
    void DisposeInternal() override { _stepDisplayer->Dispose(); }
    void SubscribeToEventsInternal() override {
        _finalRewardButton->onClick.Add({this, &SeasonPassRewardsSubMenu::ClaimFinalReward});
    }
    // Removes only the handlers that belong to this object, so others on the same button stay.
    void UnSubscribeToEventsInternal() override { _finalRewardButton->onClick.RemoveAllOf(this); }
    Sequence ShowInternal() override {
        // Appended to the sequence, so the scrolling starts after the submenu's own show animation
        // and not during it.
        return SubMenu::ShowInternal().AppendCallback({this, &SeasonPassRewardsSubMenu::ScrollToNextStep});
    }

    // The refresh is passed as a callback, so the final reward is redrawn when the controller
    // calls back and not straight after the request.
    void ClaimFinalReward() { _pass->ClaimFinalReward({this, &SeasonPassRewardsSubMenu::RefreshFinalRewardWidget}); }

    void RefreshFinalRewardWidget() {
        const bool hasFinalReward = !_pass->Model()->StaticModel()->finalRewardSpin.empty();
        _finalRewardPanel->SetActive(hasFinalReward);
        // With an inactive pass the panel can still be visible, but the button, the dark panel and
        // the effect keep the state they had.
        if (!hasFinalReward || !_pass->IsActive()) {
            return;
        }
        const bool canClaim = _pass->CanClaimFinalReward();
        const bool isClaimed = _pass->Model()->FinalRewardClaimed;
        _finalRewardButton->RefreshVisuals();
        _finalRewardButton->SetWidgetClaimedState(isClaimed);
        _finalRewardButton->SetWidgetActive(canClaim);
        // Dark only while the reward is still out of reach: neither claimable now nor claimed
        // before.
        _finalRewardDarkPanel->SetActive(!canClaim && !isClaimed);
        _finalRewardClaimFx->SetActive(canClaim);
    }

    /// Every step has the same share of the bar, however many points it takes.
    float WeightedProgress() const {
        const SeasonPassEventModel& pass = *_pass->Model();
        const Ref<IRewardStepController> next = pass.GetNextReward(pass.SeasonPassPoints);
        // No next step means that the last goal is behind the player, so the bar is full.
        if (!next) {
            return 1;
        }
        const Ref<IRewardStepController> previous = pass.GetPreviousReward(next->Goal());
        const int from = previous ? previous->Goal() : 0;
        // Both sides are cast because integer division would give 0 for any unfinished step.
        const float withinStep =
            static_cast<float>(pass.SeasonPassPoints - from) / static_cast<float>(next->Goal() - from);
        // With goals 100, 300, 400 and 1000, 200 points and a current index of 1, the step is (200
        // - 100) / (300 - 100) = 0.5 done and the bar stands at (1 + 0.5) / 4 = 0.375. By points
        // alone it would be 0.2.
        return (static_cast<float>(pass.GetCurrentRewardIndex()) + withinStep) /
               static_cast<float>(pass.RewardStepsByGoal().Count());
    }

    void ScrollToNextStep() {
        const auto& rows = _stepDisplayer->Widgets();
        if (rows.IsEmpty()) {
            return;
        }
        // The rows run from the highest goal down while the index counts up from the lowest. With
        // 10 rows and index 3 this gives row 6, the fourth from the bottom; index 10 would give -1
        // and is held at 0, the top row.
        const int next = std::max(rows.Count() - _pass->Model()->GetCurrentRewardIndex() - 1, 0);
        // Has to come before the scroll, which centres on the row's rectangle: new rows may not
        // have their final positions yet.
        Layout::Flush();
        UIExtensions::SmoothScrollToCenter(*_scroll, *rows[next]->GetNode().GetComponent<RectTransform>(),
                                           ScrollSeconds);
    }

    Inject<ISeasonPassEventSystem> _seasonPassSystem;

    Ref<Label> _totalPointsLabel;
    Ref<SeasonPassRewardStepDisplayer> _stepDisplayer;
    Ref<ScrollRect> _scroll;
    Ref<Slider> _progressBar;
    Ref<Node> _finalRewardPanel;
    Ref<FinalGrandRewardButton> _finalRewardButton;
    Ref<Node> _finalRewardDarkPanel;
    Ref<Node> _finalRewardClaimFx;

    Ref<ISeasonPassEventController> _pass;
};

DESCRIBE(SeasonPassRewardsSubMenu) {
    INJECT(_seasonPassSystem);
    FIELDS(_totalPointsLabel, _stepDisplayer, _scroll, _progressBar, _finalRewardPanel, _finalRewardButton,
           _finalRewardDarkPanel, _finalRewardClaimFx);
}

} // namespace game
