/*
 * Declares the task that hides the main menu, with the UI service injected for it.
 */
#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class IPachinkoGameUIService;

class TaskPachinkoHideGame : public Task {
public:
    static void Describe(Type<TaskPachinkoHideGame>& type);

private:
    void DoStart() override;

    Inject<IPachinkoGameUIService> _uiService;
};

} // namespace game
