/*
 * Defines the read-only view of the collections' static data and the repository that hands it out.
 * Every interface has one wrapper class around a table record, so users see ids, figures, rarities
 * and rewards without knowing the tables. A collectible names its rarity by id, and that id leads
 * to the rarity's recycle and purchase values through a second lookup.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Forward declarations are enough, since the header only holds references to these records; the
// fields are read in the source file.
class GameCollectibleRarityStaticModel;
class GameCollectibleStaticModel;
class GameCollectionSettingsStaticModel;
class GameCollectionStaticModel;
class MarketGameStaticModel;

/// A set of collectibles, in the order in which they are shown, and the spin that completing it earns.
class ICollectionStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    // Holds ids and not models; each has to be looked up through GetCollectibleStaticModel, which
    // can fail for a single id.
    virtual List<std::string> Collectibles() const = 0;
    // The id of the spin to launch, not the prizes themselves.
    virtual std::string RewardSpin() const = 0;
};

class CollectionStaticModel : public ICollectionStaticModel {
public:
    // The record must not be null, because the getters read through it unchecked.
    explicit CollectionStaticModel(Ref<GameCollectionStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override;
    List<std::string> Collectibles() const override;
    std::string RewardSpin() const override;

private:
    Ref<GameCollectionStaticModel> _record;
};

/// One figure of a collection.
class ICollectibleStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    // A rarity id, to be passed to GetCollectibleRarityStaticModel for the point values.
    virtual std::string Rarity() const = 0;
    virtual std::string Icon() const = 0;
};

class CollectibleStaticModel : public ICollectibleStaticModel {
public:
    // Like the other wrappers it expects a real record; the repository makes sure of that in
    // Wrapped.
    explicit CollectibleStaticModel(Ref<GameCollectibleStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override;
    std::string Rarity() const override;
    std::string Icon() const override;

private:
    Ref<GameCollectibleStaticModel> _record;
};

/// The recycle points that a spare copy brings, and that a missing one costs.
class ICollectibleRarityStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual int RecycleValue() const = 0;
    virtual int PurchaseValue() const = 0;
};

// The two values are separate table fields, so neither can be worked out from the other.
class CollectibleRarityStaticModel : public ICollectibleRarityStaticModel {
public:
    explicit CollectibleRarityStaticModel(Ref<GameCollectibleRarityStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override;
    int RecycleValue() const override;
    int PurchaseValue() const override;

private:
    Ref<GameCollectibleRarityStaticModel> _record;
};

/// The spin for completing every collection.
class ICollectionSettingsStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    // A spin id, like a collection's own reward spin, but belonging to the settings record and not
    // to one collection.
    virtual std::string FinalReward() const = 0;
};

class CollectionSettingsStaticModel : public ICollectionSettingsStaticModel {
public:
    explicit CollectionSettingsStaticModel(Ref<GameCollectionSettingsStaticModel> record)
        : _record(std::move(record)) {}

    std::string Id() const override;
    std::string FinalReward() const override;

private:
    Ref<GameCollectionSettingsStaticModel> _record;
};

/// The collections' tables. An unknown id gives nothing.
class ICollectionsRepository : public virtual Object {
public:
    virtual Ref<ICollectibleRarityStaticModel>
    GetCollectibleRarityStaticModel(const std::string& collectibleRarity) const = 0;
    // Unlike the lookups by id, this gives the whole table; an empty table gives an empty list.
    virtual List<Ref<ICollectionStaticModel>> GetCollectionsStaticModels() const = 0;
    virtual Ref<ICollectibleStaticModel> GetCollectibleStaticModel(const std::string& collectibleId) const = 0;
    virtual Ref<ICollectionSettingsStaticModel>
    GetCollectionSettingsStaticModel(const std::string& settingsId) const = 0;
};

// Keeps no cache: each request goes to the tables and makes its own wrapper.
class CollectionsRepository : public ICollectionsRepository {
public:
    static void Describe(Type<CollectionsRepository>& type);

    Ref<ICollectibleRarityStaticModel>
    GetCollectibleRarityStaticModel(const std::string& collectibleRarity) const override;
    List<Ref<ICollectionStaticModel>> GetCollectionsStaticModels() const override;
    Ref<ICollectibleStaticModel> GetCollectibleStaticModel(const std::string& collectibleId) const override;
    Ref<ICollectionSettingsStaticModel> GetCollectionSettingsStaticModel(const std::string& settingsId) const override;

private:
    template <class Wrapper, class Record>
    static Ref<Wrapper> Wrapped(const Ref<Record>& record) {
        // The one place where a missing record is turned into a null result, which lets the
        // wrappers' getters go without checks of their own.
        return record ? New<Wrapper>(record) : nullptr;
    }

    // The source of all four kinds of record; nothing here writes to it.
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
