/*
 * Declares the task that shows the main menu, with the UI service injected for it.
 */
#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class IPachinkoGameUIService;

class TaskPachinkoShowMainMenu : public Task {
public:
    static void Describe(Type<TaskPachinkoShowMainMenu>& type);

private:
    void DoStart() override;

    Inject<IPachinkoGameUIService> _uiService;
};

} // namespace game
