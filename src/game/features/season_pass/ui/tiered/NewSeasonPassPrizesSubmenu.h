#pragma once

#include "game/features/prizes/ui/PassTicketWidget.h"
#include "game/features/prizes/ui/PrizeGoalWidget.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenuUIModel.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace engine {
class Label;
class RectTransform;
class ScrollRect;
} // namespace engine

namespace game {

class EntryAnimation;
class INewSeasonPassMenuUIService;
class NewSeasonPassMilestonesProgressBar;
class NewSeasonPassProgressBarWidget;
class TierPrizesWidget;

/// The three tracks side by side, each under its ticket, and the level's bar above them.
class NewSeasonPassPrizesSubmenu : public SubMenuView<INewSeasonPassPrizesSubmenuUIModel>,
                                   public IPassTicketWidgetEventsListener,
                                   public IPrizeGoalWidgetEventsListener {
public:
    static void Describe(Type<NewSeasonPassPrizesSubmenu>& type);

    // For the animation that releases the points.
    const Ref<NewSeasonPassProgressBarWidget>& ProgressBarWidget() const { return _progressBarWidget; }
    void RefreshLevelLabel();

    void OnClaimPrizeButtonClicked(const std::string& prizeId) override;
    void OnClaimTierRewardsButtonClicked(const std::string& tierId) override;
    void OnPurchaseTierButtonClicked(const std::string& tierId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<INewSeasonPassPrizesSubmenuUIModel>& model) override;
    void RefreshInternal() override;
    void PreShow() override;
    Sequence ShowInternal() override;
    void PostShow() override;
    void PreHide() override;
    void PostHide() override;

private:
    TierPrizesWidget& FreeTrack() const;
    double CurrentPoints() const;
    /// The first prize that can be claimed, or else one of the last that were reached.
    Ref<PrizeGoalWidget> FindFocusWidget() const;
    void FocusScroll();
    void RevealPrizes();

    Inject<INewSeasonPassMenuUIService> _service;

    Ref<Label> _levelLabel;
    Ref<NewSeasonPassProgressBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _levelUpButton;
    Ref<Node> _checkIcon;
    List<Ref<PassTicketWidget>> _tickets; ///< Free, premium and elite, as are the tracks.
    List<Ref<TierPrizesWidget>> _tracks;
    Ref<NewSeasonPassMilestonesProgressBar> _milestonesBar;
    Ref<ScrollRect> _scroll;
    Ref<RectTransform> _veil; ///< Lies over the prizes that are still out of reach.
    Ref<EntryAnimation> _firstTimeAnimation;
    float _focusScrollOffset = 58;
    float _firstTimePrizeShowDelay = 0.19f;
    float _prizesShowFrecuency = 0.08f; ///< Seconds from one prize to the next.
};

} // namespace game
