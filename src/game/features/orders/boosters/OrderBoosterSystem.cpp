/*
 * Keeps one controller for each order booster in play, in a map keyed by booster id, and carries
 * them through ticks, saves and disposal. CreateBooster looks the id up in the repository, picks a
 * controller class by the booster's type, initializes it and adds it to the map; the caller then
 * either starts it or fills it from a save. Ticking, saving and disposal all walk that same map.
 * The installer binds the system together with its repository, its emitter and the use cases that
 * sell boosters.
 */
#include "game/features/orders/boosters/OrderBoosterController.h"
#include "game/features/orders/boosters/OrderBoostersRepository.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"

namespace game {

/// Keeps the boosters that run.
class OrderBoosterSystem : public IOrderBoosterSystem {
public:
    static void Describe(Type<OrderBoosterSystem>& type);

    void Initialize() override;
    void LoadPersistentData(const Ref<OrderBoostersPersistentModel>& record) override;
    void Tick(float deltaTime) override;
    // Passes the whole absence as a single tick: 90 seconds away become one Tick(90), not 90 small
    // ones, so controllers must cope with a large step.
    void SimulateOffline(int seconds) override { Tick(static_cast<float>(seconds)); }
    void Dispose() override;
    Ref<OrderBoostersPersistentModel> GeneratePersistentData() override;

    Ref<IOrderBoosterStaticModel> FindOrderBoosterStaticModel(const std::string& id) const override;
    List<Ref<IOrderBoosterStaticModel>> FindOrderBoosterStaticModels() const override;

    Ref<IOrderBoosterController> CreateBooster(const std::string& id) override;
    Ref<IOrderBoosterController> FindOrderBoosterController(const std::string& id) const override;
    void DestroyBooster(const std::string& id) override;

private:
    Ref<IOrderBoosterController> CreateController(const Ref<IOrderBoosterStaticModel>& staticModel) const;

    Inject<Container> _container;
    Inject<IOrderBoostersRepository> _repository;

    // Holds at most one controller per id. Being in this map is what counts as active for the use
    // cases, and DestroyBooster is the one place that removes an entry.
    Map<std::string, Ref<IOrderBoosterController>> _orderBoosters;
};

DESCRIBE(OrderBoosterPersistentModel) {
    FIELDS(id, timeLeft);
}

DESCRIBE(OrderBoostersPersistentModel) {
    FIELDS(boosters);
}

DESCRIBE(OrderBoosterSystem) {
    INJECT(_container, _repository);
}

void OrderBoostersModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IOrderBoosterSystem>().To<OrderBoosterSystem>();
    container.Bind<IOrderBoostersRepository>().To<OrderBoostersRepository>();
    container.Bind<IOrderBoosterEmitter>().To<OrderBoosterEmitter>();
    // Bound without an interface, so it is asked for by its own class.
    container.Bind<OrderBoostersUseCases>();
}

/// When the park loads again, only what its save holds may keep a bonus.
void OrderBoosterSystem::Initialize() {
    for (const Ref<IOrderBoosterController>& booster : _orderBoosters.Values()) {
        booster->Finish();
    }
}

void OrderBoosterSystem::LoadPersistentData(const Ref<OrderBoostersPersistentModel>& record) {
    // A null record leaves the boosters as they are.
    if (!record) {
        return;
    }
    for (const Ref<OrderBoosterPersistentModel>& saved : record->boosters.Values()) {
        if (!saved) {
            continue;
        }
        // A controller already in the map is reused, because CreateBooster gives null for an id
        // that is present and the saved time would be lost. An id that the table no longer knows
        // also gives null, and its entry is skipped.
        const Ref<IOrderBoosterController> running = FindOrderBoosterController(saved->id);
        if (const Ref<IOrderBoosterController> booster = running ? running : CreateBooster(saved->id)) {
            booster->LoadPersistentData(*saved);
        }
    }
}

void OrderBoosterSystem::Tick(float deltaTime) {
    for (const Ref<IOrderBoosterController>& booster : _orderBoosters.Values()) {
        booster->Tick(deltaTime);
    }
}

void OrderBoosterSystem::Dispose() {
    for (const std::string& id : _orderBoosters.Keys()) {
        DestroyBooster(id);
    }
}

Ref<OrderBoostersPersistentModel> OrderBoosterSystem::GeneratePersistentData() {
    const auto record = New<OrderBoostersPersistentModel>();
    for (const auto& [id, booster] : _orderBoosters) {
        const auto saved = New<OrderBoosterPersistentModel>();
        // The id is stored in the entry as well as in the key, since loading walks the values and
        // reads only the entry's own id.
        saved->id = id;
        saved->timeLeft = booster->Model()->TimeLeft();
        record->boosters.Add(id, saved);
    }
    return record;
}

Ref<IOrderBoosterStaticModel> OrderBoosterSystem::FindOrderBoosterStaticModel(const std::string& id) const {
    return _repository->GetBoosterStaticModel(id);
}

List<Ref<IOrderBoosterStaticModel>> OrderBoosterSystem::FindOrderBoosterStaticModels() const {
    return _repository->GetBoosterStaticModels();
}

// Gives null for an unknown id and for one that already has a controller, so a second call never
// restarts or replaces the first booster. The new controller is not started here.
Ref<IOrderBoosterController> OrderBoosterSystem::CreateBooster(const std::string& id) {
    const Ref<IOrderBoosterStaticModel> staticModel = FindOrderBoosterStaticModel(id);
    if (!staticModel || _orderBoosters.Contains(id)) {
        return nullptr;
    }
    const Ref<IOrderBoosterController> booster = CreateController(staticModel);
    booster->Initialize();
    // Added only after Initialize, so a lookup made while it initializes does not find it yet.
    _orderBoosters.Add(id, booster);
    return booster;
}

Ref<IOrderBoosterController>
OrderBoosterSystem::CreateController(const Ref<IOrderBoosterStaticModel>& staticModel) const {
    const auto model = New<OrderBoosterModel>(staticModel);
    // The choice rests on the row's type, not its id, although the constant's name ends in ID.
    // Every other type gets the bonus controller.
    if (staticModel->Type() == OrderBoosterConstants::FULL_STARS_BOOSTER_ID) {
        return _container->Create<FullVaultOrderBoosterController>(model);
    }
    return _container->Create<BonusOrderBoosterController>(model);
}

Ref<IOrderBoosterController> OrderBoosterSystem::FindOrderBoosterController(const std::string& id) const {
    return _orderBoosters.GetOr(id);
}

void OrderBoosterSystem::DestroyBooster(const std::string& id) {
    // The local reference keeps the controller alive while it is disposed and taken out of the
    // map. An id without a controller is ignored.
    if (const Ref<IOrderBoosterController> booster = FindOrderBoosterController(id)) {
        booster->Dispose();
        _orderBoosters.Remove(id);
    }
}

} // namespace game
