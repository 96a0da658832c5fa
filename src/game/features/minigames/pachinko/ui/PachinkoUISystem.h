#pragma once

#include "engine/scene/Scene.h"
#include "game/ui/menus/UISystem.h"

namespace engine {
class Animator;
}

namespace game {

class PachinkoMainMenu;

/// The cabinet's lights.
class PachinkoMachineView : public Component {
public:
    static void Describe(Type<PachinkoMachineView>& type);

    void PlayIdle();
    void PlayDrop();
    void PlayReward();

private:
    Ref<Animator> animator;
};

/// The menus of the pachinko's scene, of which there is only the main one.
class PachinkoUISystem : public UISystem {
public:
    static void Describe(Type<PachinkoUISystem>& type);

    PachinkoMainMenu& GetPachinkoMainMenu() const;
    void PlayDropAnimations();
    void ShowRewardAnimation(const Action<>& onAnimationFinish);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    Ref<PachinkoMachineView> machineView;
};

/// Binds the pachinko's menus.
class PachinkoUIModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<PachinkoUIModuleInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<PachinkoUISystem> _uiSystem;
};

} // namespace game
