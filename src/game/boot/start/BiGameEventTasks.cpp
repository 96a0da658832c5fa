/*
 * Boot tasks that pass work on to the event system or the park and then complete themselves. None
 * hands over a callback, so the boot does not depend on whether an event was delivered.
 */
#include "game/boot/start/BiGameEventTasks.h"

#include "engine/scene/Scene.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/park/GameplaySystem.h"

namespace game {
namespace {

/// Outlives the scene of its task.
struct ReportedSession {
    int _lastSession = 0;
};

} // namespace

DESCRIBE(TaskEnableAutoSend) {
    INJECT(_system);
}

void TaskEnableAutoSend::DoStart() {
    _system->EnableAutoSend();
    Complete();
}

REGISTER(TaskSendIslandReached);

void TaskSendIslandReached::DoStart() {
    // The result is used unchecked, so a GameplaySystem must be in the scene by the time this task
    // runs.
    Scenes::FindComponent<GameplaySystem>()->CheckSendIslandReachedEvent();
    Complete();
}

DESCRIBE(TaskSendSessionStart) {
    INJECT(_system, _useCases, _dynamicModel);
}

void TaskSendSessionStart::DoStart() {
    // A reference, so the assignment below is what the next start compares with. If 5 was reported
    // and a restart finds 5 again, nothing is sent; 6 is reported as a new session. Without the
    // statistic, each start is reported.
    int& lastSession = PerRun<ReportedSession>()._lastSession;
    const Ref<StatisticsDynamicModel> sessions = _dynamicModel->GetStatistic(BiGameEventUseCases::NUM_SESSIONS);
    if (!sessions || sessions->GetIntValue() != lastSession) {
        lastSession = sessions ? sessions->GetIntValue() : 0;
        _useCases->EnqueueSessionStart();
        _system->ForceSendEvents();
    }
    Complete();
}

} // namespace game
