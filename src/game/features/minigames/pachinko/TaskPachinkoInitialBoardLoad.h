/*
 * Declares the task that fills the pachinko scene at its start, using the injected board and
 * rewards services.
 */
#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class IPachinkoBoardService;
class IPachinkoGameRewardsService;

class TaskPachinkoInitialBoardLoad : public Task {
public:
    static void Describe(Type<TaskPachinkoInitialBoardLoad>& type);

private:
    void DoStart() override;

    Inject<IPachinkoBoardService> _boardService;
    Inject<IPachinkoGameRewardsService> _rewardsService;
};

} // namespace game
