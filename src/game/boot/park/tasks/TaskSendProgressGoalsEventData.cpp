/*
 * Reports to the progress goals in two steps: first it tries to send a completed event, then it
 * passes on the start data of the event that is still running.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {

class TaskSendProgressGoalsEventData : public Task {
public:
    static void Describe(Type<TaskSendProgressGoalsEventData>& type);

protected:
    void DoStart() override {
        _progressGoals->TrySendEventCompleted();
        // There may be no event controller at all, and a finished event is left out too. In both
        // cases no start data is set and the task still completes.
        if (const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
            event && !event->hasFinished()) {
            _progressGoalsExtraData->SetEventStartData(event);
        }
        Complete();
    }

private:
    Inject<GalvoraProgressGoalsAdapter> _progressGoals;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};

DESCRIBE(TaskSendProgressGoalsEventData) {
    INJECT(_progressGoals, _rotatingEvents, _progressGoalsExtraData);
}

} // namespace game
