#pragma once

#include "engine/core/Observable.h"
#include "game/Game.h"

namespace game {

class IMessageBus;

/// The server counts a quest as completed.
struct EventQuestCompleted {
    std::string IdQuestCompleted;
};

/// How far the user has come with one quest.
class QuestDynamicModel : public virtual Object {
public:
    static void Describe(Type<QuestDynamicModel>& type);

    /// From now on the quest announces each completion with an `EventQuestCompleted`. A second call does nothing.
    void InitSubscriptions(IMessageBus& messageBus);

    Ref<IDisposable> SubscribeToCompletion(const Action<bool>& handler);
    Ref<IDisposable> SubscribeToClaimed(const Action<bool>& handler);

    std::string id;
    std::string template_id;
    int start_time = 0;
    Array<float> progress;
    Array<std::string> visual_progress;
    Array<int> goal_start_amount;
    Array<bool> goal_completed;
    Observable<bool> is_completed;
    Observable<bool> is_claimed;

private:
    void OnCompletionChanged(bool isCompleted);

    Weak<IMessageBus> _messageBus;
    bool _areSubscriptionsInitialized = false;
};

} // namespace game
