/*
 * Hands objects that were set up in the scene to the injection container, so that other classes
 * can ask for them by type. Each installer lists its references as described fields and binds
 * those same instances, creating none itself. A reference added to an installer therefore needs
 * both a field entry and a binding.
 */
#include "game/base/kernel/scenes/KernelInstallers.h"

#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/settings/WebCallJsonEngineSettings.h"
#include "game/base/frameworks/assertions/AssertionSystem.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "game/base/services/notifications/LocalPushNotificationApi.h"

namespace game {

DESCRIBE(DIKernelInstaller) {
    FIELDS(settings, gameSettings, kernel, restartManager, notificationApi);
}

void DIKernelInstaller::InstallBindings(Container& container) {
    // The container binds itself under an id, which tells it apart from the containers of other
    // scenes.
    container.Bind<Container>().ToInstance(container).WithId(MainContainerId);
    container.BindInstance(settings);
    // Bound with its interfaces too, so that the kernel is also found as an IInitializable, which
    // is where its Initialize comes from.
    container.BindWithInterfaces<Kernel>().ToInstance(kernel);
    container.BindInstance(restartManager);
    container.BindInstance(gameSettings);
    container.BindWithInterfaces<LocalPushNotificationApi>().ToInstance(notificationApi);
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

void DebugSettings::InstallBindings(Container& container) {
    container.BindInstance(WebCallEngineSettings);
    container.BindInstance(AssertionSystem);
}

// Registered without a description, as it has no fields to fill.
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

} // namespace game
