/*
 * Runs the prizes page: one ticket and one track of prizes for each tier, beside a shared
 * milestones bar. PreShow spawns the prizes, refreshes them and scrolls to the one that matters
 * most, and PostShow pours held points into the progress bar. On the first visit the prizes appear
 * one after another through RevealPrizes; later they are shown at once. The free track is the
 * reference for positions, the veil and the scrolling.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/rotating_events/ui/TrackVeil.h"
#include "game/features/season_pass/ui/tiered/EntryAnimation.h"
#include "game/features/season_pass/ui/tiered/INewSeasonPassMenuUIService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMilestonesProgressBar.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassProgressBarWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

namespace {

// Tracks and tickets are matched to this list by index, so both must be set up in this order, with
// no more than three tracks. Free has to stay first because FreeTrack takes the first track.
constexpr const char* Tiers[] = {PassTiers::Free, PassTiers::Premium, PassTiers::Elite};
constexpr const char* TutorialClaimButtonName = "ClaimButtonSeasonPass";
constexpr float ScrollSeconds = 0.2f;
/// A prize among this many at the end cannot be scrolled to the top.
constexpr int PrizesInView = 3;
/// Those further above the prize in focus are out of sight, and need no animation.
constexpr int PrizesRevealedAboveFocus = 5;

} // namespace

DESCRIBE(NewSeasonPassPrizesSubmenu) {
    INJECT(_service);
    FIELDS(_levelLabel, _checkIcon, _scroll, _veil, _focusScrollOffset, _firstTimePrizeShowDelay, _prizesShowFrecuency);
    PARTS(_levelUpButton, _progressBarWidget, _tickets, _tracks, _milestonesBar, _firstTimeAnimation);
}

// Separate from the full refresh because the service calls it after each level while it pours
// points.
void NewSeasonPassPrizesSubmenu::RefreshLevelLabel() {
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level()));
}

void NewSeasonPassPrizesSubmenu::OnClaimPrizeButtonClicked(const std::string& prizeId) {
    _service->ClaimPrize(prizeId);
}

void NewSeasonPassPrizesSubmenu::OnClaimTierRewardsButtonClicked(const std::string& tierId) {
    _service->ClaimTierRewards(tierId);
}

void NewSeasonPassPrizesSubmenu::OnPurchaseTierButtonClicked(const std::string& tierId) {
    _service->PurchaseTier(tierId);
}

void NewSeasonPassPrizesSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    // The count of tracks also bounds the tickets, so there must be at least as many tickets as
    // tracks.
    for (int tier = 0; tier < _tracks.Count(); ++tier) {
        _tickets[tier]->SetListener(this);
        _tracks[tier]->SetListener(this);
    }
}

void NewSeasonPassPrizesSubmenu::SubscribeToEventsInternal() {
    Listen(_levelUpButton->onClick, {this, [this] { _service->ShowLevelUpProgressPopup(); }});
}

void NewSeasonPassPrizesSubmenu::SetDataInternal(const Ref<INewSeasonPassPrizesSubmenuUIModel>& model) {
    _progressBarWidget->SetData(model->ProgressBarModel());
    _milestonesBar->SetData(model->MilestonesProgressBarModel());
    for (int tier = 0; tier < _tracks.Count(); ++tier) {
        _tickets[tier]->SetData(model->PassTicketModel(Tiers[tier]));
        _tracks[tier]->SetData(model->TierPrizesModel(Tiers[tier]));
    }
}

void NewSeasonPassPrizesSubmenu::RefreshInternal() {
    RefreshLevelLabel();
    _progressBarWidget->Refresh();
    _checkIcon->SetActive(_model->IsCompleted());
    _levelUpButton->GetNode().SetActive(!_model->IsCompleted());
    for (int tier = 0; tier < _tracks.Count(); ++tier) {
        _tickets[tier]->Refresh();
        _tracks[tier]->Refresh();
        // While the entrance is due, the prizes are left for RevealPrizes, which would have
        // nothing to reveal if they were shown here. It stays due until PreHide.
        if (!_firstTimeAnimation->IsDue()) {
            _tracks[tier]->ShowPrizesInstantly();
        }
    }
    if (FreeTrack().Widgets().IsEmpty()) {
        return;
    }
    // The marks are placed at the prizes' positions, which are right only after the layout has
    // been rebuilt for the new content.
    Layout::RebuildNow(_scroll->Content()->GetNode());
    _milestonesBar->SetMilestonesPositions(FreeTrack().GetPrizesPositions(), /*ignorePosX=*/true, /*ignorePosY=*/false);
    _milestonesBar->Refresh();
    const Ref<PrizeGoalWidget> next = FreeTrack().GetNextPrizeFromReference(CurrentPoints());
    // With no further prize to reach, the veil gets a null target.
    PlaceVeil(*_veil, next ? next->GetComponent<RectTransform>() : nullptr);
}

void NewSeasonPassPrizesSubmenu::PreShow() {
    for (const Ref<TierPrizesWidget>& track : _tracks) {
        // Old prizes go first, so that showing the page again does not double them. Refresh needs
        // the new ones, and FocusScroll needs the layout that Refresh has rebuilt.
        track->DespawnWidgets();
        track->SpawnWidgets();
    }
    Refresh();
    FocusScroll();
    if (const Ref<PrizeGoalWidget> prize = FreeTrack().GetNextClaimablePrize()) {
        // Gives the button a fixed name by which it can be found. Only the next claimable prize of
        // the free track gets it.
        prize->SetClaimButtonName(TutorialClaimButtonName);
    }
}

Sequence NewSeasonPassPrizesSubmenu::ShowInternal() {
    const Sequence show = _firstTimeAnimation->AddTo(SubMenuView::ShowInternal());
    // Still true after AddTo, because only Retire changes it. The prizes' delay therefore counts
    // from the moment the entrance itself starts.
    if (_firstTimeAnimation->IsDue()) {
        show.InsertCallback(_firstTimeAnimation->Delay() + _firstTimePrizeShowDelay,
                            {this, &NewSeasonPassPrizesSubmenu::RevealPrizes});
    }
    return show;
}

void NewSeasonPassPrizesSubmenu::PostShow() {
    _service->ReleaseSeasonPointsCacheAndRefreshWidget(*this);
}

void NewSeasonPassPrizesSubmenu::PreHide() {
    _firstTimeAnimation->Retire();
}

void NewSeasonPassPrizesSubmenu::PostHide() {
    for (const Ref<TierPrizesWidget>& track : _tracks) {
        track->DespawnWidgets();
    }
    // Whatever the animation had not yet released is released now, so no points stay held back
    // after the page is gone.
    _service->ReleaseSeasonPointsCache();
}

TierPrizesWidget& NewSeasonPassPrizesSubmenu::FreeTrack() const {
    return *_tracks.First();
}

// Comes from the milestones bar's model, so the veil and the scroll focus agree with the marks.
double NewSeasonPassPrizesSubmenu::CurrentPoints() const {
    return _model->MilestonesProgressBarModel()->CurrentPoints();
}

Ref<PrizeGoalWidget> NewSeasonPassPrizesSubmenu::FindFocusWidget() const {
    List<Ref<PrizeGoalWidget>> claimable =
        _tracks.Select([](const auto& track) { return track->GetNextClaimablePrize(); });
    // A track with nothing to claim gives null, which must go before the sort reads the goals. The
    // lowest goal across the tiers then wins.
    claimable.RemoveAll([](const auto& prize) { return !prize; });
    claimable.SortBy([](const auto& prize) { return prize->Model()->GoalValue(); });
    if (!claimable.IsEmpty()) {
        return claimable.First();
    }
    const List<Ref<PrizeGoalWidget>>& prizes = FreeTrack().Widgets();
    // With nothing to claim, the focus is the prize before the last one reached, which leaves some
    // progress in sight. With 5 reached it is index 3; with 2 or fewer it is index 0. This relies
    // on the free prizes being in order of their goals.
    const int reached =
        prizes.CountIf([points = CurrentPoints()](const auto& prize) { return prize->Model()->GoalValue() <= points; });
    return prizes.IsEmpty() ? nullptr : prizes[std::max(reached - 2, 0)];
}

void NewSeasonPassPrizesSubmenu::FocusScroll() {
    const Ref<PrizeGoalWidget> focus = FindFocusWidget();
    if (!focus) {
        return;
    }
    // Stops any scrolling still under way, so that it does not work against the tween.
    _scroll->StopMovement();
    // With 30 free prizes, indexes 27 to 29 take this branch and scroll to position 0, the end of
    // the list.
    if (FreeTrack().Widgets().IndexOf(focus) >= FreeTrack().Widgets().Count() - PrizesInView) {
        Tweens::Between(*_scroll, _scroll->VerticalNormalizedPosition(), 0, ScrollSeconds,
                        [scroll = _scroll](float position) { scroll->SetVerticalNormalizedPosition(position); });
        return;
    }
    const RectTransform& tile = *focus->GetNode().GetComponent<RectTransform>();
    RectTransform& content = *_scroll->Content();
    const float top = UIRectUtils::GetElementPosInViewport(tile, _scroll->Viewport(), 0.5f, 1).y +
                      UIRectUtils::SizeTopPivotSide(tile);
    // If the content is at 200, the tile's top edge at -500 and the offset is 50, the target is
    // 650. The content rises by 450, which brings the edge to -50. The lower bound of 0 keeps the
    // content from being pulled past its start when the focus is near the top.
    const float height = std::max(content.AnchoredPosition().y - top - _focusScrollOffset, 0.0f);
    Tweens::AnchoredMoveY(content, height, ScrollSeconds).SetEase(Ease::OutSine);
}

void NewSeasonPassPrizesSubmenu::RevealPrizes() {
    // A focus at free index 8 gives 3, and one near the start gives a negative number, so no prize
    // comes before the bound. The same bound goes to all tracks, which keeps their rows in step.
    const int instantUntil = FreeTrack().Widgets().IndexOf(FindFocusWidget()) - PrizesRevealedAboveFocus;
    for (const Ref<TierPrizesWidget>& track : _tracks) {
        track->ShowPrizes(_prizesShowFrecuency, instantUntil);
    }
}

} // namespace game
