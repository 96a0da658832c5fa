/*
 * Interface to the collections: a lifecycle and tick, a saved record that is generated and loaded
 * back, and a query for claimable rewards.
 */
#pragma once

#include "game/pending/PendingRecord.h"

namespace game::modules {

// Adds no members; it gives the collections' record its own type.
class CollectionsPersistentModel : public PendingRecord {};

/// The albums of collectibles.
class ICollectionsSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<CollectionsPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<CollectionsPersistentModel>& record) = 0;
    virtual bool CanClaimAnyReward() const = 0;
};

struct CollectionsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
