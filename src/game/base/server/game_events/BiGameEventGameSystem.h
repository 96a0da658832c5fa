#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class IBiGameEventSystem;

/// Counts the real seconds in which the app has had the focus.
class ActiveTimeTracker {
public:
    void Pause(bool isPaused);
    float GetActiveTime() const;
    void ResetActiveTime();

private:
    std::optional<float> timeAtPause;
    float pausedDuration = 0;
};

/// Runs the queue of game events: starts it, ticks it, and has it saved when the app loses the focus.
class BiGameEventGameSystem : public Component {
public:
    static void Describe(Type<BiGameEventGameSystem>& type);

    ActiveTimeTracker& GoalSessionActiveTimeTracker() { return _goalTracker; }

protected:
    void OnStart() override;
    void OnUpdate() override;
    void OnAppFocus(bool hasFocus) override;
    void OnDestroy() override;

private:
    Inject<IBiGameEventSystem> _system;
    Inject<BiGameEventUseCases> _useCases;
    ActiveTimeTracker _sessionTracker;
    ActiveTimeTracker _goalTracker;
    bool _hasStarted = false;
};

/// Installs the queue of game events. It belongs in the boot scene, since every call may carry a batch.
class BiGameEventModuleInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
