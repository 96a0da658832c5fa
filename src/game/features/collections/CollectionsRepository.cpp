/*
 * Gives the collections' table records to the rest of the code through small read-only interfaces.
 * Each wrapper holds a reference to its record and reads the field at the moment of the call. The
 * repository looks records up in the injected game tables and wraps them on request, so callers do
 * not depend on the record types.
 */
#include "game/features/collections/CollectionsRepository.h"

#include "game/features/collections/GameCollectibleRarityStaticModel.h"
#include "game/features/collections/GameCollectibleStaticModel.h"
#include "game/features/collections/GameCollectionSettingsStaticModel.h"
#include "game/features/collections/GameCollectionStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

std::string CollectionStaticModel::Id() const {
    return _record->id;
}

// Returns the list by value, so changing the result leaves the table as it was.
List<std::string> CollectionStaticModel::Collectibles() const {
    return _record->collectibles;
}

std::string CollectionStaticModel::RewardSpin() const {
    return _record->reward_spin;
}

std::string CollectibleStaticModel::Id() const {
    return _record->id;
}

std::string CollectibleStaticModel::Rarity() const {
    return _record->rarity;
}

std::string CollectibleStaticModel::Icon() const {
    return _record->icon;
}

std::string CollectibleRarityStaticModel::Id() const {
    return _record->id;
}

int CollectibleRarityStaticModel::RecycleValue() const {
    return _record->recycle_value;
}

int CollectibleRarityStaticModel::PurchaseValue() const {
    return _record->purchase_value;
}

std::string CollectionSettingsStaticModel::Id() const {
    return _record->id;
}

std::string CollectionSettingsStaticModel::FinalReward() const {
    return _record->final_reward;
}

DESCRIBE(CollectionsRepository) {
    INJECT(_staticModel);
}

// GetOr gives null for an unknown rarity, and Wrapped passes that null on instead of building a
// wrapper around nothing.
Ref<ICollectibleRarityStaticModel>
CollectionsRepository::GetCollectibleRarityStaticModel(const std::string& collectibleRarity) const {
    return Wrapped<CollectibleRarityStaticModel>(_staticModel->collectibleRarities.GetOr(collectibleRarity));
}

// Builds new wrappers at each call, so two calls give different objects over the same records.
// Compare collections by id and not by reference.
List<Ref<ICollectionStaticModel>> CollectionsRepository::GetCollectionsStaticModels() const {
    return _staticModel->collections.Values().Select(
        [](const auto& record) -> Ref<ICollectionStaticModel> { return New<CollectionStaticModel>(record); });
}

// Callers must check the result: CollectionController, for one, logs an error and skips the figure
// when it is null.
Ref<ICollectibleStaticModel> CollectionsRepository::GetCollectibleStaticModel(const std::string& collectibleId) const {
    return Wrapped<CollectibleStaticModel>(_staticModel->collectibles.GetOr(collectibleId));
}

// The caller names the settings record, as the table may hold several; an unknown id gives null
// here too.
Ref<ICollectionSettingsStaticModel>
CollectionsRepository::GetCollectionSettingsStaticModel(const std::string& settingsId) const {
    return Wrapped<CollectionSettingsStaticModel>(_staticModel->collectionSettings.GetOr(settingsId));
}

} // namespace game
