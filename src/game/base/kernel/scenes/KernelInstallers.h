#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class AnalyticsSettings;
class AssertionSystemSettings;
class GameSettings;
class Kernel;
class KernelSettings;
class LocalPushNotificationApi;
class RestartManager;
class TaskManagerSettings;
class WebCallJsonEngineSettings;

/// Binds the kernel, the restart manager, the app's settings and its reminders.
class DIKernelInstaller : public SceneInstaller {
public:
    /// The id under which later scenes find the boot scene's container.
    static constexpr const char* MainContainerId = "MainContainer";

    static void Describe(Type<DIKernelInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<KernelSettings> settings;
    Ref<GameSettings> gameSettings;
    Ref<Kernel> kernel;
    Ref<RestartManager> restartManager;
    Ref<LocalPushNotificationApi> notificationApi;
};

/// Binds what all task lists share.
class DITaskManagerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DITaskManagerInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<TaskManagerSettings> settings;
};

/// Binds the app's own context.
class DIContainerRootInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIContainerRootInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(mainProjectContext); }

private:
    Weak<SceneContext> mainProjectContext;
};

/// Binds the developers' settings.
class DebugSettings : public SceneInstaller {
public:
    static void Describe(Type<DebugSettings>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<WebCallJsonEngineSettings> WebCallEngineSettings;
    Ref<AssertionSystemSettings> AssertionSystem;
};

/// The pachinko scene needs no bindings of its own.
class PachinkoInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override {}
};

/// Sets the frame rate that the app aims at.
class SetupTargetFrameRate : public Component {
public:
    static void Describe(Type<SetupTargetFrameRate>& type);

protected:
    void OnCreate() override { Time::SetTargetFrameRate(_frameRate); }

private:
    int _frameRate = 60;
};

/// Keeps the kernel's settings loaded with its scene.
class KernelHack : public Component {
public:
    static void Describe(Type<KernelHack>& type);

    Ref<KernelSettings> settings;
};

/// Keeps the analytics settings loaded with its scene.
class SettingsHack : public Component {
public:
    static void Describe(Type<SettingsHack>& type);

    Ref<AnalyticsSettings> analyticsSettings;
};

} // namespace game
