/*
 * Looks up what a tab shows for its pack: purchase state and price are asked of services at each
 * call, and the icon is chosen by tier.
 */
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/store/ui/IInAppsUIService.h"

namespace game {

DESCRIBE(PageIndicatorMultiSaleShopOfferWidgetUIModel) {
    INJECT(_clientSaleService, _inAppsUIService, _assetProvider);
}

bool PageIndicatorMultiSaleShopOfferWidgetUIModel::IsPurchased() const {
    // Asked by sale and pack together, whereas the price depends on the pack alone.
    return _clientSaleService->IsClientSaleInAppPurchased(_saleId, _inAppId);
}

std::string PageIndicatorMultiSaleShopOfferWidgetUIModel::Price() const {
    return _inAppsUIService->GetInAppPrice(_inAppId);
}

Ref<Sprite> PageIndicatorMultiSaleShopOfferWidgetUIModel::OfferIcon() const {
    // A tier other than Tier2 or Tier3, an unknown one included, gets the first icon.
    if (_tierId == "Tier3") {
        return _assetProvider->ProvideResourceByName(ICON_TIER_3);
    }
    return _assetProvider->ProvideResourceByName(_tierId == "Tier2" ? ICON_TIER_2 : ICON_TIER_1);
}

} // namespace game
