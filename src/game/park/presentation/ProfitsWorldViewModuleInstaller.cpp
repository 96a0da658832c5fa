/*
 * Wires the income labels into the scene's container: the system that follows the switch, the
 * services that place and spawn the labels, and the emitter that passes a toggle on to the UI. The
 * label pool is a scene object, so the scene installer receives it as a field and hands it to the
 * services. The other bindings name an interface and its class, which lets the system and services
 * know each other only through interfaces.
 */
#include "engine/scene/Scene.h"
#include "game/hud/MainMenu.h"
#include "game/park/presentation/ProfitsWorldViewPositionService.h"
#include "game/park/presentation/ProfitsWorldViewSpawnService.h"
#include "game/park/presentation/ProfitsWorldViewSystem.h"
#include "game/park/ui/employees/IEmployeesProgressSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/widgets/stats/IncomePerMinuteWidget.h"

namespace game {

/// The employees' progress widgets show together with the income labels, and make room for them.
class ProfitsWorldViewEventsEmitter : public IProfitsWorldViewEventsEmitter {
public:
    static void Describe(Type<ProfitsWorldViewEventsEmitter>& type);

    // ProfitsWorldViewSystem calls this after it has saved the switch, so a widget that asks
    // IsShowing during the refresh gets the new state. Positions are refreshed whether the labels
    // were turned on or off, because the room they take changes both ways.
    void OnProfitsWorldViewToggled(bool isActive) override {
        _uiSystem->EmployeesProgressSystem->RefreshPositions();
        _uiSystem->GetMainMenu().RefreshProfitsWorldViewWidget();
        _uiSystem->EmployeesProgressSystem->SetVisibility(isActive);
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(ProfitsWorldViewEventsEmitter) {
    INJECT(_uiSystem);
}

/// Binds the system.
struct ProfitsWorldViewDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IProfitsWorldViewSystem>().To<ProfitsWorldViewSystem>();
    }
};

/// Binds what places the labels.
struct ProfitsWorldViewServicesInstaller {
    static void InstallBindings(Container& container, const Ref<IncomePerMinuteWidgetPool>& labelPool) {
        // The pool can be injected into the spawn service alone, which keeps spawning and
        // despawning in one place.
        container.BindInstance(labelPool).OnlyInto<ProfitsWorldViewSpawnService>();
        container.Bind<IProfitsWorldViewSpawnService>().To<ProfitsWorldViewSpawnService>();
        container.Bind<IProfitsWorldViewPositionService>().To<ProfitsWorldViewPositionService>();
        container.Bind<IProfitsWorldViewEventsEmitter>().To<ProfitsWorldViewEventsEmitter>();
    }
};

/// Binds the income labels over the rides.
class ProfitsWorldViewModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<ProfitsWorldViewModuleInstaller>& type);

    void InstallBindings(Container& container) override {
        container.Install<ProfitsWorldViewDomainInstaller>();
        // Called directly rather than through Install, because it needs the pool as a second
        // argument.
        ProfitsWorldViewServicesInstaller::InstallBindings(container, _labelPool);
    }

private:
    Ref<IncomePerMinuteWidgetPool> _labelPool;
};

DESCRIBE(ProfitsWorldViewModuleInstaller) {
    FIELDS(_labelPool);
}

} // namespace game
