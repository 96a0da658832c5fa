// Not built yet: the collections. Their record is handed back as it was loaded.

#include "game/features/collections/ICollectionsSystem.h"

namespace game {

namespace {

// Meets the collections interface with no collections behind it: lookups return null for every id.
// The saved record is its only state, kept so that saving doesn't lose what was loaded.
class PendingCollectionsSystem : public ICollectionsSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<ICollectibleModel> FindCollectible(const std::string& collectibleId) const override { return nullptr; }
    Ref<ICollectionController> FindByCollectible(const std::string& collectibleId) const override { return nullptr; }
    Ref<GameCollectibleRarityStaticModel> FindCollectibleRarity(const std::string& rarity) const override {
        return nullptr;
    }
    // The amount is dropped, not queued: after AddCollectible(id, 5), FindCollectible(id) still
    // returns null.
    void AddCollectible(const std::string& collectibleId, int amount) override {}
    void RemoveCollectible(const std::string& collectibleId, int amount) override {}
    Ref<CollectionsPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    // Has to run before GeneratePersistentData(), or there is no loaded record to hand back.
    void LoadPersistentData(const Ref<CollectionsPersistentModel>& record) override { _record.Keep(record); }
    bool CanClaimAnyReward() const override { return false; }

private:
    KeptRecord<CollectionsPersistentModel> _record;
};

} // namespace

REGISTER(CollectionsPersistentModel);

void CollectionsModuleInstaller::InstallBindings(Container& container) {
    // Other files can't name the class, which is local to this one, so they reach it through the
    // interface.
    container.Bind<ICollectionsSystem>().To<PendingCollectionsSystem>();
}

} // namespace game
