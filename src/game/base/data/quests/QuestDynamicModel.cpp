/*
 * Registers a quest's fields and announces its completion: InitSubscriptions ties is_completed to
 * the message bus, and a change to true sends the quest's id in an event.
 */
#include "game/base/data/quests/QuestDynamicModel.h"

#include "game/base/data/Subscription.h"
#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

DESCRIBE(QuestDynamicModel) {
    FIELDS(id, template_id, start_time, progress, visual_progress, goal_start_amount, goal_completed, is_completed,
           is_claimed);
}

void QuestDynamicModel::InitSubscriptions(IMessageBus& messageBus) {
    // The first call fixes the bus; a later call with another bus leaves the first one in place.
    if (std::exchange(_areSubscriptionsInitialized, true)) {
        return;
    }
    _messageBus = messageBus;
    is_completed.Subscribe({this, &QuestDynamicModel::OnCompletionChanged});
}

Ref<IDisposable> QuestDynamicModel::SubscribeToCompletion(const Action<bool>& handler) {
    return Subscription::To(is_completed, *this, handler);
}

Ref<IDisposable> QuestDynamicModel::SubscribeToClaimed(const Action<bool>& handler) {
    return Subscription::To(is_claimed, *this, handler);
}

void QuestDynamicModel::OnCompletionChanged(bool isCompleted) {
    // A change back to false is silent, and so is a completion after the weakly held bus has gone.
    if (isCompleted && _messageBus) {
        _messageBus->Notify(EventQuestCompleted{id});
    }
}

} // namespace game
