/*
 * Declares the widgets that lay out the reward track row by row. A row pairs a regular and a
 * premium reward widget around a goal marker and takes one listener for reward clicks. The pool
 * holds the rows and can find one by its goal value, which ties a point on the track to its row.
 */
#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingRewardRowUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class RectTransform;
} // namespace engine

namespace game {

// Neither this nor the next class adds anything to the shared base. As distinct types they keep a
// row's two reward fields from being assigned to each other.
class QuestRotatingRewardRegularWidget : public QuestRotatingRewardWidget<IQuestRotatingRewardUIModel> {};
class QuestRotatingRewardPremiumWidget : public QuestRotatingRewardWidget<IQuestRotatingRewardUIModel> {};

/// The two rewards of a goal, on either side of its mark.
class QuestRotatingRewardRowWidget
    : public BaseWidgetOf<IQuestRotatingRewardRowUIModel, IQuestRotatingRewardWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingRewardRowWidget>& type);

    Ref<RectTransform> RectTransf() const;
    // Refers to the row's own field, so copy the Ref if it must outlive the row.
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
