#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class GameCollectibleRarityStaticModel;

class CollectionsPersistentModel : public PendingRecord {};

/// One figure of an album, and how many of it the player has.
class ICollectibleModel : public virtual Object {
public:
    virtual int Amount() const = 0;
    virtual std::string Rarity() const = 0;
};

/// One album.
class ICollectionController : public virtual Object {
public:
    virtual std::string StaticId() const = 0;
    virtual List<Ref<ICollectibleModel>> Collectibles() const = 0;
};

/// The albums of collectibles.
class ICollectionsSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<ICollectibleModel> FindCollectible(const std::string& collectibleId) const = 0;
    virtual Ref<ICollectionController> FindByCollectible(const std::string& collectibleId) const = 0;
    virtual Ref<GameCollectibleRarityStaticModel> FindCollectibleRarity(const std::string& rarity) const = 0;
    virtual void AddCollectible(const std::string& collectibleId, int amount) = 0;
    virtual void RemoveCollectible(const std::string& collectibleId, int amount) = 0;
    virtual Ref<CollectionsPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<CollectionsPersistentModel>& record) = 0;
    virtual bool CanClaimAnyReward() const = 0;
};

/// Binds the collections.
struct CollectionsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
