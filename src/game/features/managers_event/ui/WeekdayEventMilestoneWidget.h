#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class CanvasGroup;
class Label;
} // namespace engine

namespace game {

class IWeekdayEventPerkRewardUIModel;
class MarketButton;

class IWeekdayEventMilestoneWidgetEventsListener : public virtual Object {
public:
    virtual void OnPerkRewardClicked(const std::string& perkRewardId) = 0;
};

/// A goal on the event's bar. While a perk can be claimed there, it carries a button.
class WeekdayEventMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<WeekdayEventMilestoneWidget>& type);

    void SetListener(const Ref<IWeekdayEventMilestoneWidgetEventsListener>& listener) { _listener = listener; }
    /// Empty for a goal without a perk.
    void SetPerkReward(const Ref<IWeekdayEventPerkRewardUIModel>& perkReward);
    CanvasGroup& FadeGroup() const;

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<CanvasGroup> _fadeGroup;
    Ref<Label> _pointsLabel;
    Ref<Node> _reached;
    Ref<Node> _notReached;
    Ref<MarketButton> _perkButton;
    Ref<Node> _perkAhead; ///< Promises the perk of a goal that is not reached yet.

    Ref<IWeekdayEventPerkRewardUIModel> _perkReward;
    Weak<IWeekdayEventMilestoneWidgetEventsListener> _listener;
};

/// Gives each goal the perk reward of the same points.
class WeekdayEventMilestoneWidgetsPool
    : public WidgetPool<WeekdayEventMilestoneWidget, IMilestoneUIModel, IWeekdayEventMilestoneWidgetEventsListener> {
public:
    static void Describe(Type<WeekdayEventMilestoneWidgetsPool>& type);

    void SetRewards(const List<Ref<IWeekdayEventPerkRewardUIModel>>& perkRewards);

protected:
    void SpawnWidgetInternal(WeekdayEventMilestoneWidget& spawnedWidget) override;

private:
    List<Ref<IWeekdayEventPerkRewardUIModel>> _perkRewards;
    bool _hideFreeMilestone = true; ///< That of 0 points.
};

} // namespace game
