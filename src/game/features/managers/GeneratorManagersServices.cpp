/*
 * Supplies the table lookups, the making of controllers and the global bonuses of independent
 * managers. The factory asks the repository for a manager's row and then for its rarity, joins
 * both in a model and wraps that in the controller its type calls for. The bonus service works
 * from an id as well, but finds the finished controller through the managers' system, so it can
 * serve a manager only while the system lists it.
 */
#include "game/features/managers/GeneratorManagerController.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// Reads the park's tables.
class GeneratorManagersRepository : public IGeneratorManagersRepository {
public:
    static void Describe(Type<GeneratorManagersRepository>& type) { INJECT(_staticModel); }

    List<std::string> GetGeneratorManagerIds() const override { return _staticModel->generatorManagers.Keys(); }
    List<Ref<GeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const override {
        return _staticModel->generatorManagers.Values();
    }
    Ref<GeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const override {
        return _staticModel->generatorManagers.GetOr(id);
    }
    List<Ref<GeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const override {
        return _staticModel->generatorManagersRarities.Values();
    }
    Ref<GeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const override {
        // Searches by the id in the row; an unknown rarity gives an empty handle, which the
        // factory below replaces with a blank record.
        return GetRaritiesStaticModel().FindOrDefault([&](const auto& row) { return row->id == rarity; });
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(GeneratorManagersRepository);

/// Any type but "Independent" makes the manager of a ride.
class GeneratorManagerControllerFactory : public IGeneratorManagerControllerFactory {
public:
    static void Describe(Type<GeneratorManagerControllerFactory>& type) { INJECT(_container, _repository); }

    Ref<IGeneratorManagerController> Create(const std::string& staticId) override {
        // The id must be a key of the managers' table, since the row is read straight away. The
        // managers' system meets this by passing the table's own keys.
        const Ref<GeneratorManagerStaticModel> manager = _repository->GetGeneratorManagerStaticModel(staticId);
        const Ref<GeneratorManagerRarityStaticModel> rarity = _repository->GetRarityStaticModel(manager->rarity);

        // Without a record of its rarity it has no levels, and can never be hired.
        const auto model = _container->Create<GeneratorManagerModel>(
            manager, rarity ? rarity : New<GeneratorManagerRarityStaticModel>());
        if (manager->type == "Independent") {
            return _container->Create<IndependentManagerController>(model);
        }
        return _container->Create<GeneratorManagerController>(model);
    }

private:
    Inject<Container> _container;
    Inject<IGeneratorManagersRepository> _repository;
};
REGISTER(GeneratorManagerControllerFactory);

/// Makes each independent manager a source of the global bonus that its rarity names.
class GeneratorManagerBonusService : public IGeneratorManagerBonusService {
public:
    static void Describe(Type<GeneratorManagerBonusService>& type) { INJECT(_managersSystem, _bonusesSystem); }

    // 1 is the neutral factor: a bonus of 0.5 multiplied by it stays 0.5.
    float GetExternalBonus(const std::string& managerId) const override { return 1; }

    void ApplyIndependentBonus(const std::string& managerId) override {
        const Ref<IGeneratorManagerModel> manager = _managersSystem->Find(managerId)->Model();
        // Passes the value for the manager's present level, so a change of level needs another
        // call. The manager's id marks the source, which tells apart two managers that share a
        // bonus id.
        _bonusesSystem->UpdateGlobalBonus(manager->BonusId(), managerId, manager->BonusValue());
    }

    void UnapplyIndependentBonus(const std::string& managerId) override {
        // Names the same pair of bonus id and manager id as the call that applied it. The manager
        // is looked up again, so this must run before the system clears its list.
        _bonusesSystem->RemoveGlobalBonus(_managersSystem->Find(managerId)->Model()->BonusId(), managerId);
    }

private:
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IBonusesSystem> _bonusesSystem;
};
REGISTER(GeneratorManagerBonusService);

// The interface is the key of a binding, and is what the injected fields ask for, as the factory
// does for its repository.
void GeneratorManagersServiceInstaller::InstallBindings(Container& container) {
    container.Bind<IGeneratorManagersRepository>().To<GeneratorManagersRepository>();
    InstallEventsEmitter(container);
    container.Bind<IGeneratorManagerBonusService>().To<GeneratorManagerBonusService>();
    InstallViewPools(container);
    container.Bind<IGeneratorManagerControllerFactory>().To<GeneratorManagerControllerFactory>();
}

} // namespace game
