#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class GalvoraUISystem;
class IPachinkoBoardService;
class IPachinkoGameRewardsService;
class IPachinkoGameUIService;
class PachinkoGameSystem;
class PachinkoUseCases;

// The steps by which the pachinko's scene is entered and left.

/// A step that is done as soon as it has given the game system its order.
class PachinkoGameTask : public Task {
public:
    static void Describe(Type<PachinkoGameTask>& type);

protected:
    virtual void Order(PachinkoGameSystem& game) = 0;

private:
    void DoStart() override;

    Inject<PachinkoGameSystem> _gameSystem;
};

class TaskPachinkoInitializeGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoStartGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoPauseGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoDisposeGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoInitialBoardLoad : public Task {
public:
    static void Describe(Type<TaskPachinkoInitialBoardLoad>& type);

private:
    void DoStart() override;

    Inject<IPachinkoBoardService> _boardService;
    Inject<IPachinkoGameRewardsService> _rewardsService;
};

class TaskPachinkoShowMainMenu : public Task {
public:
    static void Describe(Type<TaskPachinkoShowMainMenu>& type);

private:
    void DoStart() override;

    Inject<IPachinkoGameUIService> _uiService;
};

class TaskPachinkoHideGame : public Task {
public:
    static void Describe(Type<TaskPachinkoHideGame>& type);

private:
    void DoStart() override;

    Inject<IPachinkoGameUIService> _uiService;
};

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
