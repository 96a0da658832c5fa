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

/// The look of a reward in the state that content names. That of an empty slot has neither icon nor amount.
class QuestRotatingRewardState : public QuestRotatingRewardBaseState<IQuestRotatingRewardUIModel> {
public:
    static void Describe(Type<QuestRotatingRewardState>& type);

    std::string StateID() const override { return EnumName(_state); }
    void Refresh() override;

private:
    eQuestRotatingRewardState _state = eQuestRotatingRewardState::NONE;
};

class QuestRotatingRewardSlotWidget : public QuestRotatingRewardWidget<IQuestRotatingRewardUIModel> {};

/// The two rewards of a goal.
class QuestRotatingRewardRowWidget
    : public BaseWidgetOf<IQuestRotatingRewardRowUIModel, IQuestRotatingRewardWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingRewardRowWidget>& type);

    Ref<RectTransform> RectTransf() const;
    /// Where the goal's milestone stands.
    Ref<RectTransform> GoalMarker() const;

protected:
    void SetListenerInternal(const Ref<IQuestRotatingRewardWidgetEventsListener>& listener) override;
    void RefreshInternal() override;

private:
    Ref<QuestRotatingRewardSlotWidget> _rewardRegular;
    Ref<QuestRotatingRewardSlotWidget> _rewardPremium;
    Ref<RectTransform> _goalMarker; ///< By default the row itself.
};

class QuestRotatingRewardRowWidgetsPool
    : public WidgetPool<QuestRotatingRewardRowWidget, IQuestRotatingRewardRowUIModel,
                        IQuestRotatingRewardWidgetEventsListener> {};

} // namespace game
