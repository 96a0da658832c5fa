/*
 * Lets a goal count as reached once: GoalSystem stores a mark in the device preferences first,
 * reads it back, and only then tells the server through a call that nobody waits for.
 */
#include "game/base/data/goals/GoalSystem.h"

#include "game/base/kernel/utils/CallReach.h"
#include "game/base/server/CallFactory.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// Keeps goal keys apart from other preferences: goal "x" is stored under "goal-x".
constexpr const char* GoalKeyPrefix = "goal-";

} // namespace

void LocalPersistentDataService::Save(const std::string& goalId) {
    platform::Preferences::SetInt(GoalKeyPrefix + goalId, 1);
}

// Only the presence of the key counts; the stored 1 is not read.
bool LocalPersistentDataService::Has(const std::string& goalId) const {
    return platform::Preferences::HasKey(GoalKeyPrefix + goalId);
}

DESCRIBE(RemoteService) {
    INJECT(_callFactory);
}

void RemoteService::Reach(const std::string& goalId) {
    const auto call = _callFactory->Create<CallReach>();
    call->SetGoalId(goalId);
    call->Call();
}

DESCRIBE(GoalSystem) {
    INJECT(_localService, _remoteService);
}

bool GoalSystem::Reach(const std::string& goalId) {
    if (HasReached(goalId)) {
        return false;
    }
    _localService->Save(goalId);
    // Without a mark that can be read back, a later Reach would report the goal again, so nothing
    // is sent.
    if (!HasReached(goalId)) {
        return false;
    }
    _remoteService->Reach(goalId);
    return true;
}

bool GoalSystem::HasReached(const std::string& goalId) const {
    return _localService->Has(goalId);
}

void GoalsInstaller::InstallBindings(Container& container) {
    container.Bind<ILocalPersistentDataService>().To<LocalPersistentDataService>();
    container.Bind<IRemoteService>().To<RemoteService>();
    container.Bind<IGoalsSystem>().To<GoalSystem>();
    BindCalls<CallReach>(container);
}

} // namespace game
