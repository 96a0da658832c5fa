/*
 * Supplies a collection's banner with its name, picture, state and progress. The counts come from
 * the collection's controller on each call, while the texts and pictures are looked up by id in
 * the UI service.
 */
#include "game/features/collections/ui/CollectionBannerUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectionsUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(CollectionBannerUIModel) {
    INJECT(_collectionsUIService);
}

std::string CollectionBannerUIModel::CollectionId() const {
    return _collection->StaticId();
}

std::string CollectionBannerUIModel::CollectionName() const {
    return _collectionsUIService->GetCollectionName(CollectionId());
}

eCollectionBannerState CollectionBannerUIModel::State() const {
    // The first figure unlocks the banner: 0 ready is LOCKED, 1 of 9 is already UNLOCKED. It does
    // not say that the collection is complete.
    return CurrentCollectiblesReady() > 0 ? eCollectionBannerState::UNLOCKED : eCollectionBannerState::LOCKED;
}

Ref<Sprite> CollectionBannerUIModel::BannerIcon() const {
    return _collectionsUIService->GetCollectionIllustration(CollectionId());
}

int CollectionBannerUIModel::CurrentCollectiblesReady() const {
    return _collection->GetCollectiblesReadyToClaimReward();
}

int CollectionBannerUIModel::TotalCollectibles() const {
    // Counts the ids in the static data, so it does not change with what the player has.
    return _collection->Model()->StaticModel()->Collectibles().Count();
}

bool CollectionBannerUIModel::CanClaimReward() const {
    return _collection->CanClaimReward();
}

Ref<IProgressBarLabelModel> CollectionBannerUIModel::ProgressBarModel() const {
    // The bar gets the numbers of this moment and does not follow later changes, so a new model is
    // needed after each one.
    return New<CollectionBannerProgressBarUIModel>(CurrentCollectiblesReady(), TotalCollectibles());
}

// Passes the formatter itself, not a finished text, to the base class.
CollectionBannerProgressBarUIModel::CollectionBannerProgressBarUIModel(int ready, int total)
    : ProgressBarUIModel(ready, total, NumberUtils::ToReadableValue) {}

} // namespace game
