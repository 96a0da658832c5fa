/*
 * Shows the free and premium prizes beside a bar of goals and scrolls to the prize in focus.
 * SetDataInternal hands models to the widgets, PreShow spawns the prizes, refreshes the page and
 * starts the scroll, and PostHide removes the prizes again. The free list leads: its positions
 * place the milestones and the veil, and its length decides what counts as the end. Clicks go
 * straight to the menu service.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/rotating_events/ui/TrackVeil.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMilestonesProgressBar.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {

/// The name by which the tutorials find the next free prize.
constexpr const char* TutorialTarget = "ClaimButtonEventPrize";

/// The first time, the prizes appear one by one from this many before the one in focus.
constexpr int RevealedBeforeFocus = 5;

/// A focus on one of this many last prizes scrolls to the very bottom.
constexpr int PrizesAtTheEnd = 3;
constexpr float FocusSeconds = 0.2f;

} // namespace

DESCRIBE(QuestRotatingEventHubPrizesSubmenu) {
    INJECT(_menuService);
    FIELDS(_levelLabel, _progressCheckIcon, _scrollRect, _veil, _focusScrollOffset, _firstTimeSubmenuShowDelay,
           _firstTimePrizeShowDelay, _prizesShowFrecuency);
    PARTS(_levelUpButton, _progressBarWidget, _freePassTicketWidget, _premiumPassTicketWidget, _freeTierPrizesWidget,
          _premiumTierPrizesWidget, _milestonesProgressBarWidget);
}

void QuestRotatingEventHubPrizesSubmenu::OnClaimTierRewardsButtonClicked(const std::string& tierId) {
    _menuService->ClaimTierRewards(tierId);
}

void QuestRotatingEventHubPrizesSubmenu::OnPurchaseTierButtonClicked(const std::string& tierId) {
    _menuService->PurchaseTier(tierId);
}

void QuestRotatingEventHubPrizesSubmenu::OnClaimPrizeButtonClicked(const std::string& prizeId) {
    _menuService->ClaimPrize(prizeId);
}

void QuestRotatingEventHubPrizesSubmenu::InitializeInternal() {
    EventHubSubmenu::InitializeInternal();
    // The page itself listens to both tickets and both prize lists, so their clicks arrive in the
    // three handlers above with the id of the tier or prize.
    _freePassTicketWidget->SetListener(this);
    _premiumPassTicketWidget->SetListener(this);
    _freeTierPrizesWidget->SetListener(this);
    _premiumTierPrizesWidget->SetListener(this);
}

void QuestRotatingEventHubPrizesSubmenu::SubscribeToEventsInternal() {
    Listen(_levelUpButton->onClick, {this, [this] { _menuService->ShowLevelUpProgressMenu(); }});
}

void QuestRotatingEventHubPrizesSubmenu::SetDataInternal(const Ref<IQuestRotatingEventHubPrizesSubmenuUIModel>& model) {
    _progressBarWidget->SetData(model->ProgressBarModel());
    _freePassTicketWidget->SetData(model->FreePassTicketModel());
    _premiumPassTicketWidget->SetData(model->PremiumPassTicketModel());
    _freeTierPrizesWidget->SetData(model->FreeTierPrizesModel());
    _premiumTierPrizesWidget->SetData(model->PremiumTierPrizesModel());
    _milestonesProgressBarWidget->SetData(model->MilestonesProgressBarModel());
}

void QuestRotatingEventHubPrizesSubmenu::RefreshInternal() {
    RefreshLevel();
    _freePassTicketWidget->Refresh();
    _premiumPassTicketWidget->Refresh();
    for (const Ref<TierPrizesWidget>& tier : {_freeTierPrizesWidget, _premiumTierPrizesWidget}) {
        tier->Refresh();
        // On the first showing the prizes are left for RevealPrizes to bring in; later refreshes
        // show them at once, since the reveal belongs to that first showing.
        if (_menuShownInThisSession) {
            tier->ShowPrizesInstantly();
        }
    }
    if (!_freeTierPrizesWidget->Widgets().IsEmpty()) {
        RefreshTrack();
    }
}

Sequence QuestRotatingEventHubPrizesSubmenu::ShowFirstTime() {
    // The delays add up: with the header's defaults the reveal begins 0.2 + 0.19 = 0.39 seconds
    // into the sequence.
    return PlayFirstTimeAnimation(_firstTimeSubmenuShowDelay)
        .InsertCallback(_firstTimeSubmenuShowDelay + _firstTimePrizeShowDelay,
                        {this, &QuestRotatingEventHubPrizesSubmenu::RevealPrizes});
}

void QuestRotatingEventHubPrizesSubmenu::PreShow() {
    // Spawning comes before Refresh, which skips the track while the free list is empty, and the
    // scroll comes last because it measures the tiles after the layout has been rebuilt.
    _freeTierPrizesWidget->SpawnWidgets();
    _premiumTierPrizesWidget->SpawnWidgets();
    Refresh();
    if (const Ref<PrizeGoalWidget> focus = FindFocusWidget()) {
        FocusScroll(focus);
    }
    // Only a free prize gets the name; with none to claim, no button is renamed.
    if (const Ref<PrizeGoalWidget> claimable = _freeTierPrizesWidget->GetNextClaimablePrize()) {
        claimable->SetClaimButtonName(TutorialTarget);
    }
}

void QuestRotatingEventHubPrizesSubmenu::PostHide() {
    _freeTierPrizesWidget->DespawnWidgets();
    _premiumTierPrizesWidget->DespawnWidgets();
}

void QuestRotatingEventHubPrizesSubmenu::RefreshLevel() {
    const bool isCompleted = _model->ProgressBarModel()->IsCompleted();
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level(), 1));
    _progressBarWidget->Refresh();
    _progressCheckIcon->SetActive(isCompleted);
    _levelUpButton->GetNode().SetActive(!isCompleted);
}

void QuestRotatingEventHubPrizesSubmenu::RefreshTrack() {
    // The tiles' positions are read next, so the layout must be settled now rather than on a later
    // pass.
    Layout::RebuildNow(_scrollRect->Content()->GetNode());
    _milestonesProgressBarWidget->SetMilestonesPositions(_freeTierPrizesWidget->GetPrizesPositions(),
                                                         /*ignorePosX=*/true, /*ignorePosY=*/false);
    _milestonesProgressBarWidget->Refresh();

    const double points = _model->MilestonesProgressBarModel()->CurrentPoints();
    const Ref<PrizeGoalWidget> next = _freeTierPrizesWidget->GetNextPrizeFromReference(points);
    PlaceVeil(*_veil, next ? next->GetComponent<RectTransform>() : nullptr);
}

void QuestRotatingEventHubPrizesSubmenu::RevealPrizes() {
    // A free prize in focus at index 8 gives 8 - 5 = 3. Both tiers receive the same number and
    // interval, so their reveals keep step.
    const int shownAtOnce = _freeTierPrizesWidget->Widgets().IndexOf(FindFocusWidget()) - RevealedBeforeFocus;
    _freeTierPrizesWidget->ShowPrizes(_prizesShowFrecuency, shownAtOnce);
    _premiumTierPrizesWidget->ShowPrizes(_prizesShowFrecuency, shownAtOnce);
}

// Of two claimable prizes the one with the lower goal wins, and a tie goes to the free tier: a
// free goal of 300 and a premium goal of 200 pick the premium prize.
Ref<PrizeGoalWidget> QuestRotatingEventHubPrizesSubmenu::FindFocusWidget() const {
    const Ref<PrizeGoalWidget> free = _freeTierPrizesWidget->GetNextClaimablePrize();
    const Ref<PrizeGoalWidget> premium = _premiumTierPrizesWidget->GetNextClaimablePrize();
    if (free && premium) {
        return free->Model()->GoalValue() <= premium->Model()->GoalValue() ? free : premium;
    }
    if (free || premium) {
        return free ? free : premium;
    }
    const List<Ref<PrizeGoalWidget>>& prizes = _freeTierPrizesWidget->Widgets();
    // With five goals reached, 5 - 2 = 3 is the index of the fourth prize; at level 0 or 1 the
    // lower bound keeps the index at 0.
    return prizes.IsEmpty() ? nullptr : prizes[std::max(_model->Level() - 2, 0)];
}

void QuestRotatingEventHubPrizesSubmenu::FocusScroll(const Ref<PrizeGoalWidget>& prize) {
    const List<Ref<PrizeGoalWidget>>& free = _freeTierPrizesWidget->Widgets();
    // In a free list of 10, indices 7 to 9 count as the end. A premium prize is not in that list
    // and is placed by ScrollPositionOf.
    const bool isNearTheEnd = free.Contains(prize) && free.IndexOf(prize) >= free.Count() - PrizesAtTheEnd;
    const auto scroll = [this](float position) { _scrollRect->SetVerticalNormalizedPosition(position); };
    // Movement left over from a drag would work against the tween, so it is stopped first.
    _scrollRect->StopMovement();
    Tweens::Between(*this, _scrollRect->VerticalNormalizedPosition(), isNearTheEnd ? 0 : ScrollPositionOf(*prize),
                    FocusSeconds, scroll)
        .SetEase(Ease::OutSine);
}

float QuestRotatingEventHubPrizesSubmenu::ScrollPositionOf(const PrizeGoalWidget& prize) const {
    const RectTransform& tile = *prize.GetComponent<RectTransform>();
    const RectTransform& track = *_scrollRect->Content();
    // The distance from the content's top to the tile's upper edge, less the offset so that some
    // room stays above the tile.
    const float depth = -UIRectUtils::GetElementPosInViewport(tile, track, 0.5f, 1).y -
                        UIRectUtils::SizeTopPivotSide(tile) - _focusScrollOffset;
    const float travel = track.Height() - _scrollRect->GetComponent<RectTransform>()->Height();
    // A track of 1500 in a view of 500 leaves 1000 to travel, so a depth of 250 gives 0.75.
    // Content that fits has no travel, and the test avoids dividing by zero.
    return travel > 0 ? 1 - Clamp01(depth / travel) : 1;
}

} // namespace game
