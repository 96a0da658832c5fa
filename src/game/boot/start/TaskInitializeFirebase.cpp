#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Starts the services for push messages, statistics and crash reports.
class TaskInitializeFirebase : public Task {
public:
    static void Describe(Type<TaskInitializeFirebase>& type);

protected:
    void DoStart() override;

private:
    Inject<FirebaseMessagingController> _messagingController;
};

DESCRIBE(TaskInitializeFirebase) {
    INJECT(_messagingController);
}

void TaskInitializeFirebase::DoStart() {
    _messagingController->Initialize({this, &Task::Complete});
}

} // namespace game
