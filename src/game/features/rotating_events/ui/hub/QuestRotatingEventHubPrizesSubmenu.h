#pragma once

#include "engine/tween/Tween.h"
#include "game/features/prizes/ui/PassTicketWidget.h"
#include "game/features/prizes/ui/PrizeGoalWidget.h"
#include "game/features/rotating_events/ui/hub/EventHubSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenuUIModel.h"

namespace engine {
class Label;
class RectTransform;
class ScrollRect;
} // namespace engine

namespace game {

class GalvoraButton;
class IQuestRotatingEventHubMenuUIService;
class QuestRotatingEventHubMilestonesProgressBar;
class QuestRotatingEventPrizesProgressBarWidget;

/// The hub's page of prizes: the free ones and the pass's, on either side of the goals.
class QuestRotatingEventHubPrizesSubmenu : public EventHubSubmenu<IQuestRotatingEventHubPrizesSubmenuUIModel>,
                                           public IPassTicketWidgetEventsListener,
                                           public IPrizeGoalWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventHubPrizesSubmenu>& type);

    void OnClaimTierRewardsButtonClicked(const std::string& tierId) override;
    void OnPurchaseTierButtonClicked(const std::string& tierId) override;
    void OnClaimPrizeButtonClicked(const std::string& prizeId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IQuestRotatingEventHubPrizesSubmenuUIModel>& model) override;
    void RefreshInternal() override;
    Sequence ShowFirstTime() override;
    void PreShow() override;
    void PostHide() override;

private:
    void RefreshLevel();
    void RefreshTrack();
    void RevealPrizes();

    /// The first prize that can be claimed, else the last but one that has been reached.
    Ref<PrizeGoalWidget> FindFocusWidget() const;
    void FocusScroll(const Ref<PrizeGoalWidget>& prize);

    /// The position, from 1 at the top to 0, that puts a prize just below the list's upper edge.
    float ScrollPositionOf(const PrizeGoalWidget& prize) const;

    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<Label> _levelLabel;
    Ref<QuestRotatingEventPrizesProgressBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _levelUpButton;
    Ref<Node> _progressCheckIcon;
    Ref<PassTicketWidget> _freePassTicketWidget;
    Ref<PassTicketWidget> _premiumPassTicketWidget;
    Ref<TierPrizesWidget> _freeTierPrizesWidget;
    Ref<TierPrizesWidget> _premiumTierPrizesWidget;
    Ref<QuestRotatingEventHubMilestonesProgressBar> _milestonesProgressBarWidget;
    Ref<ScrollRect> _scrollRect;
    Ref<RectTransform> _veil;
    float _focusScrollOffset = 58;

    // In seconds.
    float _firstTimeSubmenuShowDelay = 0.2f;
    float _firstTimePrizeShowDelay = 0.19f;
    float _prizesShowFrecuency = 0.2f; ///< From one prize to the next.
};

} // namespace game
