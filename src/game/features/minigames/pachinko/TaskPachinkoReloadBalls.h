#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class GalvoraUISystem;
class PachinkoUseCases;

/// Offers tickets to a player who has none. It waits for the curtain, so the scene's entry must not wait for it.
class TaskPachinkoReloadBalls : public Task {
public:
    static void Describe(Type<TaskPachinkoReloadBalls>& type);

private:
    void DoStart() override;
    Routine ReloadWhenOpen();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

} // namespace game
