#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class RectTransform;
} // namespace engine

namespace game {

/// A reward of the free track.
class IQuestRotatingRewardRegularUIModel : public virtual IQuestRotatingRewardUIModel {};

/// A reward of the pass's track.
class IQuestRotatingRewardPremiumUIModel : public virtual IQuestRotatingRewardUIModel {};

/// A goal of an event, and what it pays on either track.
class IQuestRotatingRewardRowUIModel : public virtual Object {
public:
    virtual int GoalValue() const = 0;
    virtual Ref<IQuestRotatingRewardRegularUIModel> RewardRegular() const = 0;
    virtual Ref<IQuestRotatingRewardPremiumUIModel> RewardPremium() const = 0;
};

class QuestRotatingRewardRegularWidget : public QuestRotatingRewardWidget<IQuestRotatingRewardUIModel> {};
class QuestRotatingRewardPremiumWidget : public QuestRotatingRewardWidget<IQuestRotatingRewardUIModel> {};

/// The two rewards of a goal, on either side of its mark.
class QuestRotatingRewardRowWidget
    : public BaseWidgetOf<IQuestRotatingRewardRowUIModel, IQuestRotatingRewardWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingRewardRowWidget>& type);

    Ref<RectTransform> RectTransf() const;
    const Ref<RectTransform>& GoalMarker() const { return _goalMarker; }
    bool HasClaimableReward() const;

protected:
    void SetListenerInternal(const Ref<IQuestRotatingRewardWidgetEventsListener>& listener) override;
    void RefreshInternal() override;

private:
    Ref<QuestRotatingRewardRegularWidget> _rewardRegular;
    Ref<QuestRotatingRewardPremiumWidget> _rewardPremium;
    Ref<RectTransform> _goalMarker;
};

/// The rows of all goals.
class QuestRotatingRewardRowWidgetsPool
    : public WidgetPool<QuestRotatingRewardRowWidget, IQuestRotatingRewardRowUIModel,
                        IQuestRotatingRewardWidgetEventsListener> {
public:
    /// Empty when no row has that goal.
    Ref<QuestRotatingRewardRowWidget> GetRowWidget(int goalValue) const;
};

} // namespace game
