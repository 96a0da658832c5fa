/*
 * Keeps one controller for each row of the bonus table, keyed by bonus id, and saves which of them
 * are unlocked. Initialize builds the controllers from the repository and has to run before
 * LoadPersistentData, which applies saved bonuses only to controllers that already exist. The
 * searches and the save read the same map. The installers at the end bind the system, its services
 * and the use cases in the container.
 */
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusController.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesEventsEmitter.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesRepository.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"

namespace game {

DESCRIBE(PremiumBonusPersistentData) {
    FIELDS(id, isUnlocked);
}

DESCRIBE(PremiumBonusesSystemPersistetData) {
    FIELDS(premiumBonuses);
}

/// A controller for each row of the table.
class PremiumBonusesSystem : public IPremiumBonusesSystem {
public:
    static void Describe(Type<PremiumBonusesSystem>& type);

    void Initialize() override;
    void Dispose() override { _controllers.Clear(); }
    // An unknown id gives an empty reference, which the use cases test for.
    Ref<IPremiumBonusController> Find(const std::string& id) const override { return _controllers.GetOr(id); }
    List<Ref<IPremiumBonusController>> Find(const Filter& filter) const override;
    Ref<IPremiumBonusController> FindFirst(const Filter& filter) const override;
    Ref<PremiumBonusesSystemPersistetData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) override;

private:
    Inject<Container> _container;
    Inject<IPremiumBonusesRepository> _repository;
    // Filled by Initialize and emptied by Dispose. The key is the record's Id, the same id that
    // the save data stores.
    Map<std::string, Ref<PremiumBonusController>> _controllers;
};

DESCRIBE(PremiumBonusesSystem) {
    INJECT(_container, _repository);
}

void PremiumBonusesSystem::Initialize() {
    // Lets Initialize run again without controllers of an earlier run staying beside the new ones.
    _controllers.Clear();
    for (const Ref<IPremiumBonusStaticModel>& record : _repository->GetPremiumBonusStaticModels()) {
        _controllers.Add(record->Id(), _container->Create<PremiumBonusController>(record));
    }
}

List<Ref<IPremiumBonusController>> PremiumBonusesSystem::Find(const Filter& filter) const {
    List<Ref<IPremiumBonusController>> found;
    // The map holds references to the concrete controller while the result holds the interface, so
    // the matches are added to a list of the right type.
    found.AddRange(_controllers.Values().Where([&](const auto& bonus) { return filter(*bonus); }));
    return found;
}

Ref<IPremiumBonusController> PremiumBonusesSystem::FindFirst(const Filter& filter) const {
    return _controllers.Values().FindOrDefault([&](const auto& bonus) { return filter(*bonus); });
}

Ref<PremiumBonusesSystemPersistetData> PremiumBonusesSystem::GeneratePersistentData() const {
    const auto record = New<PremiumBonusesSystemPersistetData>();
    for (const auto& [id, bonus] : _controllers) {
        // Only unlocked bonuses are written, so an id missing from the save means locked. With
        // three bonuses of which one is unlocked, the save holds a single entry.
        if (bonus->Model()->IsUnlocked()) {
            record->premiumBonuses.Add({id, true});
        }
    }
    return record;
}

void PremiumBonusesSystem::LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) {
    if (!record) {
        return;
    }
    for (const PremiumBonusPersistentData& saved : record->premiumBonuses) {
        // A saved id that is no longer in the table is skipped, which also keeps At from being
        // asked for a missing key. The next save is built from the controllers, so such an entry
        // is not carried over.
        if (saved.isUnlocked && _controllers.Contains(saved.id)) {
            // Restoring goes through ApplyBonus, whereas a purchase goes through Unlock, so the
            // two can have different consequences.
            _controllers.At(saved.id)->ApplyBonus();
        }
    }
}

struct PremiumBonusesDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPremiumBonusesSystem>().To<PremiumBonusesSystem>();
    }
};

struct PremiumBonusesServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPremiumBonusesRepository>().To<PremiumBonusesRepository>();
        container.Bind<IPremiumBonusesEventsEmitter>().To<PremiumBonusesEventsEmitter>();
        container.Bind<IPremiumBonusesApplicator>().To<PremiumBonusesApplicator>();
    }
};

struct PremiumBonusesUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<PremiumBonusesUseCases>(); }
};

// The single entry point of the feature's bindings; a new service or use case belongs in the
// matching installer above.
void PremiumBonusesModuleInstaller::InstallBindings(Container& container) {
    container.Install<PremiumBonusesDomainInstaller>();
    container.Install<PremiumBonusesServicesInstaller>();
    container.Install<PremiumBonusesUseCasesInstaller>();
}

} // namespace game
