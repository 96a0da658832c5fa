#pragma once

#include "game/Game.h"

namespace game {

class ICollectibleRarityStaticModel;
class ICollectionSettingsStaticModel;
class ICollectionStaticModel;

struct CollectionConstants {
    static constexpr const char* COMMON_RARITY = "COMMON";
    static constexpr const char* RARE_RARITY = "RARE";
    static constexpr const char* EPIC_RARITY = "EPIC";
};

struct CollectiblePersistentModel {
    static void Describe(Type<CollectiblePersistentModel>& type);

    std::string id;
    int amount = 0;
};

struct CollectionPersistentModel {
    static void Describe(Type<CollectionPersistentModel>& type);

    std::string id;
    bool claimed = false;
    List<CollectiblePersistentModel> collectibles;
};

/// What the save keeps of the collections.
class CollectionsPersistentModel : public virtual Object {
public:
    static void Describe(Type<CollectionsPersistentModel>& type);

    List<CollectionPersistentModel> collections;
    bool hasClaimedFinalReward = false;
    int nextResetTimestamp = 0;
};

/// One figure of a collection, and how many of it the player has.
class ICollectibleModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Icon() const = 0;
    virtual std::string Rarity() const = 0;
    virtual int Amount() const = 0;
};

class ICollectionModel : public virtual Object {
public:
    virtual Ref<ICollectionStaticModel> StaticModel() const = 0;
    virtual bool Claimed() const = 0;
};

/// One collection, which is complete with a copy of each of its figures.
class ICollectionController : public virtual Object {
public:
    virtual std::string StaticId() const = 0;
    virtual List<Ref<ICollectibleModel>> Collectibles() const = 0;
    virtual Ref<ICollectionModel> Model() const = 0;
    virtual bool CanClaimReward() const = 0;
    /// How many of its figures the player has.
    virtual int GetCollectiblesReadyToClaimReward() const = 0;
    virtual bool IsCompleted() const = 0;
    /// Takes the figures away; a reward that was claimed stays so.
    virtual void Reset() = 0;
};

/// Sets of figures out of gachas. Each pays its reward once, all together pay a final one, and the figures are taken
/// away at the end of every month.
class ICollectionsSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    // What is not found is empty.
    virtual List<Ref<ICollectionController>> Collections() const = 0;
    virtual Ref<ICollectionController> Find(const std::string& collectionId) const = 0;
    virtual Ref<ICollectionController> FindByCollectible(const std::string& collectibleId) const = 0;
    virtual Ref<ICollectibleModel> FindCollectible(const std::string& collectibleId) const = 0;
    virtual Ref<ICollectibleRarityStaticModel> FindCollectibleRarity(const std::string& rarity) const = 0;
    virtual Ref<ICollectionSettingsStaticModel> FindSettings() const = 0;

    // A figure counts in the first collection that holds it.
    virtual void AddCollectible(const std::string& collectibleId, int amount) = 0;
    virtual void RemoveCollectible(const std::string& collectibleId, int amount) = 0;
    virtual void ResetCollections() = 0;

    // A reward cannot be claimed while the server is being asked for it, and counts as claimed only once it is paid.
    virtual bool CanClaimCollectionReward(const std::string& collectionId) const = 0;
    virtual bool CanClaimAnyReward() const = 0;
    virtual void ClaimCollectionReward(const std::string& collectionId) = 0;
    virtual bool HasClaimedFinalReward() const = 0;
    virtual bool CanClaimFinalReward() const = 0;
    /// Happens by itself when a menu closes.
    virtual void ClaimFinalReward() = 0;

    virtual Ref<CollectionsPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<CollectionsPersistentModel>& record) = 0;
};

/// Binds the collections.
struct CollectionsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
