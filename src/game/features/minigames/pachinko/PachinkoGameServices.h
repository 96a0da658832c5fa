/*
 * Declares four narrow interfaces, each with a class that implements it by passing calls to one
 * injected system. PachinkoGameSystem depends on the interfaces alone, and its installer chooses
 * the classes. Each interface has Initialize and Dispose; only the UI and the controls have a tick
 * as well.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IBoardSystem;
class IControlSystem;
class IRewardsSystem;
class PachinkoUISystem;

// The four doors through which the game system and the scene's tasks reach its modules.

class IPachinkoGameUIService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    // PachinkoGameSystem calls this only while it plays, and after the controls' tick, so the UI
    // sees that frame's control changes.
    virtual void Tick(float deltaTime) = 0;
    virtual void ShowMainMenu() = 0;
    virtual void HideMainMenu(const Action<>& onFinished) = 0;
};

class PachinkoGameUIService : public IPachinkoGameUIService {
public:
    static void Describe(Type<PachinkoGameUIService>& type);

    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;
    void ShowMainMenu() override;
    void HideMainMenu(const Action<>& onFinished) override;

private:
    // Injected as a concrete class, whereas the other three services reach their systems through
    // interfaces.
    Inject<PachinkoUISystem> _uiSystem;
};

class IPachinkoBoardService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    // A step of its own: PachinkoGameSystem initializes this service but doesn't ask it for a
    // board, so someone else has to.
    virtual void LoadBoard() = 0;
};

class PachinkoBoardService : public IPachinkoBoardService {
public:
    static void Describe(Type<PachinkoBoardService>& type);

    void Initialize() override;
    void Dispose() override;
    void LoadBoard() override;

private:
    Inject<IBoardSystem> _boardSystem;
};

class IPachinkoControlSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;
};

class PachinkoControlSystem : public IPachinkoControlSystem {
public:
    static void Describe(Type<PachinkoControlSystem>& type);

    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;

private:
    Inject<IControlSystem> _controlSystem;
};

class IPachinkoGameRewardsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    // Like LoadBoard, this is not called when PachinkoGameSystem starts its modules.
    virtual void LoadRewards() = 0;
};

class PachinkoGameRewardsService : public IPachinkoGameRewardsService {
public:
    static void Describe(Type<PachinkoGameRewardsService>& type);

    void Initialize() override;
    void Dispose() override;
    void LoadRewards() override;

private:
    Inject<IRewardsSystem> _rewardsSystem;
};

} // namespace game
