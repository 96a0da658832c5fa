/*
 * Owns the managers' controllers and carries their state to and from the save. Initialize makes a
 * controller for each id in the table, LoadPersistentData hands the saved records to them by id,
 * and InitializeManagers starts them in the park. Loading any earlier would find no controllers
 * and lose the records. The installers at the end bind this system, the services around it and the
 * use cases.
 */
#include "game/features/managers/GeneratorManagerControllerFactory.h"
#include "game/features/managers/GeneratorManagersRepository.h"
#include "game/features/managers/GeneratorManagersServiceInstaller.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagerViewPoolService.h"

namespace game {

namespace {

/// Early saves know two of the managers by other ids.
std::string CurrentId(const std::string& savedId) {
    // A record saved as "MANAGER_DIRECTOR" thus reaches the controller of "MANAGER_MAXIMUS_JR".
    // Other ids pass through unchanged.
    if (savedId == "MANAGER_SHOOTING_GALLERY") {
        return "MANAGER_NATE_NUTS";
    }
    return savedId == "MANAGER_DIRECTOR" ? "MANAGER_MAXIMUS_JR" : savedId;
}

} // namespace

DESCRIBE(GeneratorManagerPersistentData) {
    FIELDS(id, level, fragments, assignedTo);
}

DESCRIBE(GeneratorManagersPersistentData) {
    FIELDS(managers);
}

/// Holds a controller for each row of the managers' table.
class GeneratorManagersSystem : public IGeneratorManagersSystem {
public:
    static void Describe(Type<GeneratorManagersSystem>& type);

    void Initialize() override;
    void Dispose() override;
    void InitializeManagers() override;
    void DisposeManagers() override;

    // Gives the live list, not a copy: Initialize and Dispose change it for a caller that holds on
    // to the reference.
    const List<Ref<IGeneratorManagerController>>& Managers() const override { return _managers; }
    Ref<IGeneratorManagerController> Find(const std::string& id) const override;
    int CurrentFragmentsAmount(const std::string& rarity) const override;

    Ref<GeneratorManagersPersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<GeneratorManagersPersistentData>& record) override;

private:
    List<Ref<IGeneratorManagerController>> _managers;

    Inject<IGeneratorManagersRepository> _repository;
    Inject<IGeneratorManagerControllerFactory> _factory;
    Inject<IGeneratorManagerViewPoolService> _viewPoolService;
};

DESCRIBE(GeneratorManagersSystem) {
    INJECT(_repository, _factory, _viewPoolService);
}

void GeneratorManagersSystem::Initialize() {
    // Replaces the whole list, so controllers from an earlier call do not remain in it.
    _managers =
        _repository->GetGeneratorManagerIds().Select([this](const std::string& id) { return _factory->Create(id); });
    _viewPoolService->Initialize();
}

void GeneratorManagersSystem::Dispose() {
    // Must precede the clearing, as it walks the same list. The view pool goes last and is still
    // there while the controllers are disposed of.
    DisposeManagers();
    _managers.Clear();
    _viewPoolService->Dispose();
}

void GeneratorManagersSystem::InitializeManagers() {
    for (const Ref<IGeneratorManagerController>& manager : _managers) {
        manager->Initialize();
    }
}

void GeneratorManagersSystem::DisposeManagers() {
    for (const Ref<IGeneratorManagerController>& manager : _managers) {
        manager->Dispose();
    }
}

// Looks through the list in turn and gives an empty handle for an unknown id, which callers have
// to test.
Ref<IGeneratorManagerController> GeneratorManagersSystem::Find(const std::string& id) const {
    return _managers.FindOrDefault([&](const auto& manager) { return manager->Model()->StaticModel()->Id() == id; });
}

int GeneratorManagersSystem::CurrentFragmentsAmount(const std::string& rarity) const {
    int fragments = 0;
    for (const Ref<IGeneratorManagerController>& manager : _managers) {
        // COMMON managers holding 3 and 4 fragments and a RARE one holding 10 give 7 for "COMMON";
        // a rarity that no manager has gives 0.
        fragments += manager->Model()->StaticModel()->Rarity() == rarity ? manager->Model()->Fragments() : 0;
    }
    return fragments;
}

Ref<GeneratorManagersPersistentData> GeneratorManagersSystem::GeneratePersistentData() const {
    const Ref<GeneratorManagersPersistentData> record = New<GeneratorManagersPersistentData>();
    // Managers that are not hired are asked too, since they may already hold fragments.
    record->managers = _managers.Select([](const auto& manager) { return manager->GeneratePersistentData(); });
    return record;
}

void GeneratorManagersSystem::LoadPersistentData(const Ref<GeneratorManagersPersistentData>& record) {
    // Without a record the controllers stay as they are, which after Initialize means level 0.
    if (!record) {
        return;
    }
    for (const Ref<GeneratorManagerPersistentData>& saved : record->managers) {
        // An empty entry is caught before its id is read, and an id that the table no longer has
        // is skipped. If an old and a new id of one manager are both saved, its controller gets
        // both records in saved order.
        if (const Ref<IGeneratorManagerController> manager = saved ? Find(CurrentId(saved->id)) : nullptr) {
            manager->LoadPersistentData(*saved);
        }
    }
}

/// Binds the system.
struct GeneratorManagersDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IGeneratorManagersSystem>().To<GeneratorManagersSystem>();
    }
};

/// Binds what the menus call.
struct GeneratorManagersUseCasesInstaller {
    // Bound as itself, because the use cases are a plain class with no interface in front.
    static void InstallBindings(Container& container) { container.Bind<GeneratorManagersUseCases>(); }
};

void GeneratorManagersModuleInstaller::InstallBindings(Container& container) {
    container.Install<GeneratorManagersDomainInstaller>();
    container.Install<GeneratorManagersServiceInstaller>();
    container.Install<GeneratorManagersUseCasesInstaller>();
}

} // namespace game
