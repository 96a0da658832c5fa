/*
 * Drives the pachinko's main menu and the cabinet's animations, and binds the UI services.
 * Initialisation starts the idle animation, a drop plays its own, and a reward refreshes the
 * points at once and then runs a short timed sequence before telling the caller.
 */
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tween.h"
#include "game/features/minigames/pachinko/ui/MinigameModelUIService.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUIService.h"

namespace game {
namespace {

constexpr float BeforeRewardSeconds = 0.3f;
// Added to the wait before it, this makes the caller's callback due about 0.5 seconds after
// ShowRewardAnimation: 0.3 until the animation starts and 0.2 from there.
constexpr float AfterRewardSeconds = 0.2f;

} // namespace

DESCRIBE(PachinkoMachineView) {
    FIELDS(animator);
}

void PachinkoMachineView::PlayIdle() {
    animator->Play("IDLE");
}

void PachinkoMachineView::PlayDrop() {
    animator->Play("DROP");
}

void PachinkoMachineView::PlayReward() {
    animator->Play("REWARD");
}

DESCRIBE(PachinkoUISystem) {
    FIELDS(machineView);
}

PachinkoMainMenu& PachinkoUISystem::GetPachinkoMainMenu() const {
    // Requires `_mainMenu` to be set and to be a PachinkoMainMenu, as the result of the cast is
    // dereferenced at once.
    return *_mainMenu.Cast<PachinkoMainMenu>();
}

void PachinkoUISystem::PlayDropAnimations() {
    machineView->PlayDrop();
}

void PachinkoUISystem::ShowRewardAnimation(const Action<>& onAnimationFinish) {
    GetPachinkoMainMenu().RefreshRoundPointsAndPlayParticles();
    // Completion is timed by the fixed intervals, not by the length of the reward animation, so a
    // change to that clip does not move the callback.
    NewSequence()
        .SetLink(*this)
        .AppendInterval(BeforeRewardSeconds)
        .AppendCallback({machineView, &PachinkoMachineView::PlayReward})
        .AppendInterval(AfterRewardSeconds)
        .OnComplete(onAnimationFinish);
}

void PachinkoUISystem::InitializeInternal() {
    machineView->PlayIdle();
}

void PachinkoUISystem::DisposeInternal() {
    _mainMenu->Dispose();
}

DESCRIBE(PachinkoUIModuleInstaller) {
    FIELDS(_uiSystem);
}

namespace {

struct PachinkoUIServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPachinkoUIService>().To<PachinkoUIService>();
        // Bound although its methods are empty, so that a class which asks for this interface can
        // still be resolved.
        container.Bind<IMinigameModelUIService>().To<MinigameModelUIService>();
    }
};

} // namespace

void PachinkoUIModuleInstaller::InstallBindings(Container& container) {
    container.Install<PachinkoUIServicesInstaller>();
    // Binds the scene's own object instead of having the container create one, since the system
    // carries a `machineView` set through FIELDS.
    container.BindInstance(_uiSystem);
}

} // namespace game
