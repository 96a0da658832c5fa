/*
 * Runs the multiplier from one evolution to the next and supplies the parts that the controller
 * works with. The system holds the last loaded record and the controller of the current evolution.
 * `LoadPersistentData` has to come before `Initialize`, which hands the record to a fresh
 * controller, and `CalculateMultiplier` has to follow before `GetMultiplier` reflects it. Below
 * the controller, the provider picks the rows, the factory makes their calculators and the
 * evolution service names the current evolution. Callers outside ask
 * `EvolutionCostsMultiplierUseCases`, which bounds the result.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/costs/EvolutionCostsMultiplierController.h"
#include "game/park/currencies/costs/GameEvolutionCostsMultiplierStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

/// Makes a new controller for each evolution, and carries the captured levels over to it through the save.
class EvolutionCostsMultiplierSystem : public IEvolutionCostsMultiplierSystem {
public:
    static void Describe(Type<EvolutionCostsMultiplierSystem>& type) { INJECT(_container); }

    // Leaves an existing controller as it is; the record takes effect at the next `Initialize`.
    void LoadPersistentData(const Ref<EvolutionCostsMultiplierPersistentData>& record) override { _loaded = record; }

    // The controller must build its calculators before it gets the record, since it finds them by
    // the ids in it. A new controller also starts with a multiplier of 1, whatever the former one
    // had reached.
    void Initialize() override {
        _controller = _container->Create<EvolutionCostsMultiplierController>();
        _controller->Initialize();
        _controller->LoadPersistentData(_loaded);
    }

    void CalculateMultiplier() override {
        if (_controller) {
            _controller->CalculateMultiplier();
        }
    }

    float GetMultiplier() const override { return _controller ? _controller->GetMultiplier() : 1; }

    void CacheCurrentData() override {
        if (_controller) {
            _controller->CacheCurrentData();
        }
    }

    // As soon as there is a calculator, the fresh record wins over the loaded one. `_loaded`
    // itself does not change here, so a caller that wants the captured levels in the next
    // controller must pass this record to `LoadPersistentData`.
    Ref<EvolutionCostsMultiplierPersistentData> GeneratePersistentData() const override {
        const auto record =
            _controller ? _controller->GeneratePersistentData() : New<EvolutionCostsMultiplierPersistentData>();
        // An event's island has no calculators, and a park that still loads has none yet. Neither may lose the levels.
        return record->calculators.IsEmpty() && _loaded ? _loaded : record;
    }

    // Keeps `_loaded`, so the levels can still be saved and used by a later `Initialize`. Levels
    // captured since the last load go with the controller, so a record of them must be generated
    // before this call.
    void Dispose() override { _controller = nullptr; }

private:
    Inject<Container> _container;
    Ref<EvolutionCostsMultiplierPersistentData> _loaded;
    Ref<IEvolutionCostsMultiplierController> _controller;
};

/// Finds the rows in the park's tables.
class EvolutionCostsMultiplierStaticModelProvider : public IEvolutionCostsMultiplierStaticModelProvider {
public:
    static void Describe(Type<EvolutionCostsMultiplierStaticModelProvider>& type) { INJECT(_staticModel); }

    // Builds new models on each call. A row that names the evolution but has lists of unequal
    // length is still returned; its model has no factors, so its calculator adds 0.
    List<Ref<IEvolutionCostsMultiplierStaticModel>>
    GetCostsMultipliersForEvolution(const std::string& evolutionId) const override {
        List<Ref<IEvolutionCostsMultiplierStaticModel>> models;
        for (const auto& [id, record] : _staticModel->evolutionCostsMultipliers) {
            if (record->evolution_ids.Contains(evolutionId)) {
                models.Add(New<EvolutionCostsMultiplierStaticModel>(*record));
            }
        }
        return models;
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};

/// Knows the calculator of each type.
class EvolutionCostsMultiplierCalculatorFactory : public IEvolutionCostsMultiplierCalculatorFactory {
public:
    static void Describe(Type<EvolutionCostsMultiplierCalculatorFactory>& type) { INJECT(_container); }

    Ref<IEvolutionCostsMultiplierCalculator>
    Create(const Ref<IEvolutionCostsMultiplierStaticModel>& staticModel) override {
        if (staticModel->Type() == eEvolutionCostMultiplierType::MANAGER) {
            return _container->Create<ManagerEvolutionCostsMultiplierCalculator>(staticModel);
        }
        // A row whose type did not parse arrives here as `NONE`. The controller accepts the null
        // and goes on with the other rows.
        Debug::LogErrorFormat("#EvolutionCosts# No calculator creation definition for type {0}. Returning null.",
                              EnumName(staticModel->Type()));
        return nullptr;
    }

private:
    Inject<Container> _container;
};

/// Asks the market.
class EvolutionCostsMultiplierEvolutionService : public IEvolutionCostsMultiplierEvolutionService {
public:
    static void Describe(Type<EvolutionCostsMultiplierEvolutionService>& type) { INJECT(_marketSystem); }

    // Needs a current evolution in the market, because its model is read without a check.
    std::string GetCurrentEvolutionId() const override { return _marketSystem->CurrentEvolutionModel()->id; }

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace

REGISTER(EvolutionCostsMultiplierSystem);
REGISTER(EvolutionCostsMultiplierStaticModelProvider);
REGISTER(EvolutionCostsMultiplierCalculatorFactory);
REGISTER(EvolutionCostsMultiplierEvolutionService);

DESCRIBE(EvolutionCostsMultiplierCalculatorPersistentData) {
    FIELDS(id);
}

// Names just the field that this class adds; the id is described with the base record.
DESCRIBE(ManagerEvolutionCostsMultiplierCalculatorPersistentData) {
    FIELDS(managerInternalLevel);
}

DESCRIBE(EvolutionCostsMultiplierPersistentData) {
    FIELDS(calculators);
}

DESCRIBE(EvolutionCostsMultiplierUseCases) {
    INJECT(_system, _marketSystem);
}

float EvolutionCostsMultiplierUseCases::GetCostsMultiplier() const {
    // The island is checked first, so the question about events is put only once there is a
    // current island. Without one the system's own multiplier is used.
    const bool isEventIsland = _marketSystem->CurrentIslandModel() && _marketSystem->IsCurrentIslandEventIsland();
    // The lower bound matters when factors are negative: a sum of 0.8 is raised to 1, while 1.75
    // passes unchanged.
    return isEventIsland ? 1 : std::max(_system->GetMultiplier(), 1.0f);
}

/// Binds the system.
struct EvolutionCostsMultiplierDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IEvolutionCostsMultiplierSystem>().To<EvolutionCostsMultiplierSystem>();
    }
};

/// Binds what the system reads.
struct EvolutionCostsMultiplierServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IEvolutionCostsMultiplierCalculatorFactory>().To<EvolutionCostsMultiplierCalculatorFactory>();
        container.Bind<IEvolutionCostsMultiplierStaticModelProvider>()
            .To<EvolutionCostsMultiplierStaticModelProvider>();
        container.Bind<IEvolutionCostsMultiplierEvolutionService>().To<EvolutionCostsMultiplierEvolutionService>();
    }
};

/// Binds what the park asks.
struct EvolutionCostsMultiplierUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<EvolutionCostsMultiplierUseCases>(); }
};

// The bound implementations sit in this file's unnamed namespace, so no other file can name them
// and their bindings have to be made here.
void EvolutionCostsMultiplierModuleInstaller::InstallBindings(Container& container) {
    container.Install<EvolutionCostsMultiplierDomainInstaller>();
    container.Install<EvolutionCostsMultiplierServicesInstaller>();
    container.Install<EvolutionCostsMultiplierUseCasesInstaller>();
}

} // namespace game
