#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class GalvoraUISystem;
class PachinkoUISystem;
class PachinkoUseCases;

/// Pays a player without tickets what his balls have won, if the last visit has not, and offers him more. It waits for
/// the curtain, so the scene's entry must not wait for it.
class TaskPachinkoReloadBalls : public Task {
public:
    static void Describe(Type<TaskPachinkoReloadBalls>& type);

private:
    void DoStart() override;
    Routine ReloadWhenOpen();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PachinkoUISystem> _pachinkoUISystem;
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

} // namespace game
