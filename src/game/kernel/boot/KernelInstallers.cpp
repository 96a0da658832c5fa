/*
 * Hands the settings and managers held by the installers to the dependency container, so that
 * other code can have them injected. The DESCRIBE blocks name the fields of each type, and the
 * InstallBindings methods pass those same objects on without creating new ones.
 */
#include "game/kernel/boot/KernelInstallers.h"

#include "game/data/settings/GameSettings.h"
#include "game/data/settings/WebCallJsonEngineSettings.h"
#include "game/frameworks/assertions/AssertionSystem.h"
#include "game/kernel/restart/RestartManager.h"
#include "game/kernel/scenes/Kernel.h"
#include "game/kernel/tasks/TaskManager.h"
#include "game/services/analytics/AnalyticsSettings.h"

namespace game::kernel {

DESCRIBE(DIKernelInstaller) {
    FIELDS(settings, gameSettings, kernel, restartManager);
}

void DIKernelInstaller::InstallBindings(Container& container) {
    // Binds the container to itself under an id, so that this one can be asked for by
    // MainContainerId.
    container.Bind<Container>().ToInstance(container).WithId(MainContainerId);
    container.BindInstance(settings);
    container.BindWithInterfaces<Kernel>().ToInstance(kernel);
    container.BindInstance(restartManager);
    container.BindInstance(gameSettings);
}

DESCRIBE(DITaskManagerInstaller) {
    FIELDS(settings);
}

void DITaskManagerInstaller::InstallBindings(Container& container) {
    container.BindInstance(settings);
}

DESCRIBE(DIContainerRootInstaller) {
    FIELDS(mainProjectContext);
}

DESCRIBE(DebugSettings) {
    FIELDS(WebCallEngineSettings, AssertionSystem);
}

// Both settings objects must be set before this runs, since they are bound as they are.
void DebugSettings::InstallBindings(Container& container) {
    container.BindInstance(WebCallEngineSettings);
    container.BindInstance(AssertionSystem);
}

REGISTER(PachinkoInstaller);

DESCRIBE(SetupTargetFrameRate) {
    FIELDS(_frameRate);
}

DESCRIBE(KernelHack) {
    FIELDS(settings);
}

DESCRIBE(SettingsHack) {
    FIELDS(analyticsSettings);
}

} // namespace game::kernel
