/*
 * Checks and carries out the purchase of a single figure. The price follows from the figure's
 * rarity, the points are taken from the currencies, the figure is added through the collections
 * system, and the prize is then shown.
 */
#include "game/features/collections/CollectionsUseCases.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"

namespace game {

namespace {

std::string RecyclePoints() {
    return ResourceUtils::ToStaticId(eResource::COLLECTIBLE_RECYCLE_POINTS);
}

} // namespace

DESCRIBE(CollectionsUseCases) {
    INJECT(_collectionsSystem, _currenciesSystem, _rewardsUIService);
}

bool CollectionsUseCases::CanPurchaseCollectible(const std::string& collectibleId) const {
    const Ref<ICollectibleModel> collectible = _collectionsSystem->FindCollectible(collectibleId);
    // An unknown figure fails first, before PriceOf would need it. Having exactly the price is
    // enough: at a price of 50, 50 points pass and 49 do not.
    return collectible && collectible->Amount() == 0 &&
           _currenciesSystem->GetAmount(RecyclePoints()) >= PriceOf(*collectible);
}

void CollectionsUseCases::PurchaseCollectible(const std::string& collectibleId) {
    if (!CanPurchaseCollectible(collectibleId)) {
        return;
    }
    _currenciesSystem->Subtract(RecyclePoints(), PriceOf(*_collectionsSystem->FindCollectible(collectibleId)),
                                {"COLLECTIBLE", collectibleId});
    // Raises the amount from 0 to 1, so a repeated call for the same figure is refused by the
    // check above.
    _collectionsSystem->AddCollectible(collectibleId, 1);
    _rewardsUIService->ShowRewards(List<Ref<GachaPrizesModel>>{New<GachaPrizesModel>("COLLECTIBLE", collectibleId, 1)});
}

int CollectionsUseCases::PriceOf(const ICollectibleModel& collectible) const {
    // The rarity must exist in the repository, since the record found is used without a test.
    return _collectionsSystem->FindCollectibleRarity(collectible.Rarity())->PurchaseValue();
}

} // namespace game
