/*
 * Draws one goal of an event as a pair of reward slots, regular and premium, and finds a row by
 * its goal value. The row's refresh hands each half of its model to the matching slot; the slot's
 * own refresh then picks a state from the reward and updates its button. Both slots share one
 * listener, so a click on either side reaches the same object, told apart by the reward's id.
 */
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"

#include "engine/ui/RectTransform.h"

namespace game {
namespace {

using enum eQuestRotatingRewardState;

/// An empty slot shows nothing of a reward.
using EmptyState = StateFor<StateWidget<IQuestRotatingRewardUIModel>, NONE>;

template <eQuestRotatingRewardState state>
using RewardState = StateFor<QuestRotatingRewardBaseState<IQuestRotatingRewardUIModel>, state>;

} // namespace

class QuestRotatingRewardRegularNoneState : public EmptyState {};
class QuestRotatingRewardRegularClaimableState : public RewardState<CLAIMABLE> {};
class QuestRotatingRewardRegularClaimedState : public RewardState<CLAIMED> {};
class QuestRotatingRewardRegularNotReachedState : public RewardState<NOT_REACHED> {};
class QuestRotatingRewardPremiumNoneState : public EmptyState {};
class QuestRotatingRewardPremiumClaimableState : public RewardState<CLAIMABLE> {};
class QuestRotatingRewardPremiumClaimedState : public RewardState<CLAIMED> {};
// LOCKED has a class only on the premium side; the regular side covers the other four values.
class QuestRotatingRewardPremiumLockedState : public RewardState<LOCKED> {};
class QuestRotatingRewardPremiumNotReachedState : public RewardState<NOT_REACHED> {};

REGISTER(QuestRotatingRewardRegularNoneState);
REGISTER(QuestRotatingRewardRegularClaimableState);
REGISTER(QuestRotatingRewardRegularClaimedState);
REGISTER(QuestRotatingRewardRegularNotReachedState);
REGISTER(QuestRotatingRewardPremiumNoneState);
REGISTER(QuestRotatingRewardPremiumClaimableState);
REGISTER(QuestRotatingRewardPremiumClaimedState);
REGISTER(QuestRotatingRewardPremiumLockedState);
REGISTER(QuestRotatingRewardPremiumNotReachedState);

REGISTER(QuestRotatingRewardRegularWidget);
REGISTER(QuestRotatingRewardPremiumWidget);

DESCRIBE(QuestRotatingRewardRowWidget) {
    FIELDS(_goalMarker);
    PARTS(_rewardRegular, _rewardPremium);
}

Ref<RectTransform> QuestRotatingRewardRowWidget::RectTransf() const {
    return GetComponent<RectTransform>();
}

bool QuestRotatingRewardRowWidget::HasClaimableReward() const {
    // Asks the model rather than the slots, so the answer does not depend on what they last drew.
    // A model must be set first.
    return _model->RewardRegular()->State() == CLAIMABLE || _model->RewardPremium()->State() == CLAIMABLE;
}

void QuestRotatingRewardRowWidget::SetListenerInternal(const Ref<IQuestRotatingRewardWidgetEventsListener>& listener) {
    _rewardRegular->SetListener(listener);
    _rewardPremium->SetListener(listener);
}

void QuestRotatingRewardRowWidget::RefreshInternal() {
    ShowModel(*_rewardRegular, _model->RewardRegular());
    ShowModel(*_rewardPremium, _model->RewardPremium());
}

REGISTER(QuestRotatingRewardRowWidgetsPool);

Ref<QuestRotatingRewardRowWidget> QuestRotatingRewardRowWidgetsPool::GetRowWidget(int goalValue) const {
    // The match is exact and the first one wins: with rows for 10, 20 and 30, asking for 20 gives
    // the second row and 25 gives an empty reference.
    return Widgets().FindOrDefault([&](const auto& row) { return row->Model()->GoalValue() == goalValue; });
}

} // namespace game
