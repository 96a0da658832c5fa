#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Asks for the push token. It never completes, so nothing may wait for it.
class TaskDemandToken : public Task {
public:
    static void Describe(Type<TaskDemandToken>& type);

private:
    void DoStart() override;

    Inject<IMessageBusGlobalSubscriber> _messageBus;
};

DESCRIBE(TaskDemandToken) {
    INJECT(_messageBus);
}

void TaskDemandToken::DoStart() {
    _messageBus->Notify(EventRequestToken{});
}

} // namespace game
