/*
 * Compares the user's session count with the one last reported in this run, and sends a session
 * start only if they differ. The remembered number is kept per run, not in the task, so it
 * survives a restart that builds the task anew.
 */
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"

namespace game {

namespace {

/// Outlives the scene of its task.
struct ReportedSession {
    int _lastSession = 0;
};

} // namespace

/// Reports the start of a session, unless a restart has only continued it.
class TaskSendSessionStart : public Task {
public:
    static void Describe(Type<TaskSendSessionStart>& type);

protected:
    void DoStart() override;

private:
    Inject<IBiGameEventSystem> _system;
    Inject<BiGameEventUseCases> _useCases;
    Inject<IGameDynamicModel> _dynamicModel;
};

DESCRIBE(TaskSendSessionStart) {
    INJECT(_system, _useCases, _dynamicModel);
}

void TaskSendSessionStart::DoStart() {
    // Must stay a reference: a copy would lose the new number.
    int& lastSession = PerRun<ReportedSession>()._lastSession;
    const Ref<StatisticsDynamicModel> sessions = _dynamicModel->GetStatistic(BiGameEventUseCases::NUM_SESSIONS);
    // With 0 remembered and a count of 5, it reports and stores 5; after a restart, 5 equals 5 and
    // nothing is sent. Without a statistic it reports each time.
    if (!sessions || sessions->GetIntValue() != lastSession) {
        lastSession = sessions ? sessions->GetIntValue() : 0;
        _useCases->EnqueueSessionStart();
        _system->ForceSendEvents();
    }
    Complete();
}

} // namespace game
