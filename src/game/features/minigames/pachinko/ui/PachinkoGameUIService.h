/*
 * Declares a narrow interface over the pachinko's UI system, so its users need not know that
 * system's concrete type.
 */
#pragma once

#include "game/Game.h"

namespace game {

class PachinkoUISystem;

/// How the game system and the scene's tasks reach the menus.
class IPachinkoGameUIService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void ShowMainMenu() = 0;
    // Nothing is returned, so a caller that must wait for the menu to go passes its next step as
    // `onFinished`.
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
    Inject<PachinkoUISystem> _uiSystem;
};

} // namespace game
