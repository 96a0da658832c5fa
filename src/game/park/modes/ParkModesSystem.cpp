#include "game/park/modes/IParkModesSystem.h"

namespace game {

/// The mode that a new player starts in.
class DefaultParkModeService : public IDefaultParkModeService {
public:
    eParkModes GetDefaultParkMode() const override { return eParkModes::INCREMENTAL; }
};

/// Holds the mode, which never changes while the park runs.
class ParkModesSystem : public IParkModesSystem {
public:
    static void Describe(Type<ParkModesSystem>& type) { INJECT(_defaultParkModeService); }

    eParkModes CurrentMode() const override { return _currentMode; }
    void Initialize() override { _currentMode = _defaultParkModeService->GetDefaultParkMode(); }
    void Dispose() override {}
    void LoadPersistentData(eParkModes mode) override { _currentMode = mode; }
    eParkModes GeneratePersistentData() const override { return _currentMode; }

private:
    Inject<IDefaultParkModeService> _defaultParkModeService;
    eParkModes _currentMode = eParkModes::DEFAULT;
};
REGISTER(ParkModesSystem);

/// An authored default mode. The service above does not ask it.
class DefaultParkModeSettings : public virtual Object {
public:
    static void Describe(Type<DefaultParkModeSettings>& type) { FIELDS(_mode); }

    eParkModes DefaultMode() const { return _mode; }
    void InstallBindings(Container& container) { container.BindInstance(Ref<DefaultParkModeSettings>(this)); }

private:
    eParkModes _mode = eParkModes::INCREMENTAL;
};
REGISTER(DefaultParkModeSettings);

/// Binds the holder of the mode.
struct ModesDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IParkModesSystem>().To<ParkModesSystem>(); }
};

/// Binds the choice of the default mode.
struct ModesServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IDefaultParkModeService>().To<DefaultParkModeService>();
    }
};

void ModesModuleInstaller::InstallBindings(Container& container) {
    container.Install<ModesDomainInstaller>();
    container.Install<ModesServicesInstaller>();
}

} // namespace game
