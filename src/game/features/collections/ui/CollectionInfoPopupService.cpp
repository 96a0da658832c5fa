/*
 * Supplies the popup of a collection with its data and carries out its claim. The service finds
 * the collection and wraps its controller in a model made by the container. That model reads the
 * controller live and builds figures and rewards on demand, following the static tables from the
 * collection to the items of its reward. A claim takes the other path, from the popup through the
 * service to the collections system.
 */
#include "game/features/collections/ui/CollectionInfoPopupService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectibleUIModel.h"
#include "game/features/collections/ui/CollectionsUIService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SalesRepository.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(CollectibleRewardInfoUIModel) {
    INJECT(_assetProvider);
}

Ref<Sprite> CollectibleRewardInfoUIModel::Icon() const {
    // A reward whose sale item is null has no icon, but its amount can still be shown.
    return _itemStaticModel ? _assetProvider->ProvideResourceByName(_itemStaticModel->icon) : nullptr;
}

std::string CollectibleRewardInfoUIModel::Amount() const {
    return _amount;
}

DESCRIBE(CollectionInfoPopupUIModel) {
    INJECT(_container, _collectionsUIService, _staticModel, _salesRepository);
}

std::string CollectionInfoPopupUIModel::CollectionId() const {
    return _collection->StaticId();
}

std::string CollectionInfoPopupUIModel::CollectionName() const {
    return _collectionsUIService->GetCollectionName(CollectionId());
}

bool CollectionInfoPopupUIModel::CanClaimReward() const {
    return _collection->CanClaimReward();
}

bool CollectionInfoPopupUIModel::IsClaimed() const {
    return _collection->Model()->Claimed();
}

List<Ref<ICollectibleUIModel>> CollectionInfoPopupUIModel::Collectibles() const {
    List<Ref<ICollectibleUIModel>> figures;
    for (const Ref<ICollectibleModel>& collectible : _collection->Collectibles()) {
        // Each call makes new models, so none of them should be kept as the identity of a figure.
        figures.Add(_container->Create<CollectibleUIModel>(collectible));
    }
    return figures;
}

std::optional<List<Ref<ICollectibleRewardInfoUIModel>>> CollectionInfoPopupUIModel::Rewards() const {
    const Ref<GachaSpinStaticModel> spin =
        _staticModel->GetGachaSpin(_collection->Model()->StaticModel()->RewardSpin());
    const Ref<GachaViewStaticModel> view = spin ? _staticModel->GetGachaView(spin->gacha) : nullptr;
    // Also covers a missing spin, since the view is then null as well. No value means that the
    // tables have no such reward, while a view without items gives an empty list.
    if (!view) {
        return std::nullopt;
    }
    List<Ref<ICollectibleRewardInfoUIModel>> rewards;
    for (const auto& [itemId, quantity] : view->ItemsQuantity()) {
        // The item is passed on unchecked, because the reward's model copes with null. The
        // quantity becomes text here, so the widget gets it ready to show.
        rewards.Add(_container->Create<CollectibleRewardInfoUIModel>(_salesRepository->FindSaleItem(itemId),
                                                                     NumberUtils::ToReadableValue(quantity)));
    }
    return rewards;
}

DESCRIBE(CollectionInfoPopupService) {
    INJECT(_container, _popupsSystem, _collectionsSystem);
}

Ref<ICollectionInfoPopupUIModel> CollectionInfoPopupService::GetPopupModel(const std::string& collectionId) const {
    // The result of Find goes straight into the model, which uses it without a null test, so the
    // id must belong to a known collection.
    return _container->Create<CollectionInfoPopupUIModel>(_collectionsSystem->Find(collectionId));
}

void CollectionInfoPopupService::ClaimReward(const std::string& collectionId) {
    // The popup passes a copy of its id, so the text stays valid while the popup is being hidden.
    _popupsSystem->HideCurrentPopup();
    _collectionsSystem->ClaimCollectionReward(collectionId);
}

BIND_UI_SERVICE(ICollectionInfoPopupService, CollectionInfoPopupService);

} // namespace game
