/*
 * Holds tasks that wait, ask for the push token or write to the log, and registers two that add
 * nothing to Task.
 */
#include "game/boot/start/SmallTasks.h"

#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

DESCRIBE(TaskWait) {
    FIELDS(secondsToWait);
}

Routine TaskWait::WaitAndComplete() {
    co_await Seconds(secondsToWait);
    Complete();
}

DESCRIBE(TaskDemandToken) {
    INJECT(_messageBus);
}

void TaskDemandToken::DoStart() {
    _messageBus->Notify(EventRequestToken{});
}

DESCRIBE(TestTask) {
    FIELDS(id);
}

void TestTask::DoStart() {
    // The lines before and after Complete enclose in the log whatever runs inside that call.
    Log::Info("#Test# Test task DoSatart " + id);
    Complete();
    Log::Info("#Test#  Test task Complete " + id);
}

REGISTER(TaskInitControllers);
REGISTER(TaskLoadBundles);

} // namespace game
