/*
 * Looks up the collectible and its collection once, on injection, and answers the reward widget
 * from these two and from the UI service. The amounts it reads are taken to hold this reward
 * already, so the state before it is worked out by subtracting the reward's own amount.
 */
#include "game/features/rewards/ui/models/CollectibleRewardUIModel.h"

#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectionsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(CollectibleRewardUIModel) {
    INJECT(_collectionsSystem, _collectionsUIService, _marketSystem);
}

void CollectibleRewardUIModel::OnInject() {
    _collectible = _collectionsSystem->FindCollectible(_id);
    _collection = _collectionsSystem->FindByCollectible(_id);
}

std::string CollectibleRewardUIModel::Name() const {
    return _collectionsUIService->GetCollectibleName(_id);
}

Ref<IFigureUIModel> CollectibleRewardUIModel::FigureModel() const {
    return _collectionsUIService->GetCollectibleFigureUIModel(_id);
}

std::string CollectibleRewardUIModel::CollectionName() const {
    // A collectible without a collection gets an empty name.
    return _collection ? _collectionsUIService->GetCollectionName(_collection->StaticId()) : std::string();
}

// New means that nothing was achieved before this reward: a total of 3 with a reward of 3 leaves 0
// and is new, while a total of 5 leaves 2 and is not.
bool CollectibleRewardUIModel::IsNew() const {
    return _marketSystem->GetStatistic("TOTAL_ACHIEVED_" + _id) - _amount <= 0;
}

Ref<IProgressBarLabelModel> CollectibleRewardUIModel::ProgressBarStartingModel() const {
    // Held at zero, so that a reward larger than the owned amount can't start the bar below empty.
    return BarAt(std::max(OwnedAmount() - _amount, 0.0));
}

List<Ref<IProgressBarLabelModel>> CollectibleRewardUIModel::ProgressBarLevelingModels() const {
    // A single step, as this bar has no levels to pass through.
    return {BarAt(OwnedAmount())};
}

int CollectibleRewardUIModel::OwnedAmount() const {
    return _collectible ? _collectible->Amount() : 0;
}

Ref<IProgressBarLabelModel> CollectibleRewardUIModel::BarAt(double amount) const {
    // The second value counts the entries of the collection, and is 0 when there is none.
    return New<CollectibleRewardProgressBarUIModel>(amount, _collection ? _collection->Collectibles().Count() : 0);
}

} // namespace game
