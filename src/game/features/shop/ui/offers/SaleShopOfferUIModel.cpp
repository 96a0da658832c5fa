/*
 * Supplies a sale's title, icon and remaining time from records found by the sale id. OnInject
 * looks both records up once, and the title and icon then read the stored one. The remaining time
 * is asked of the service on each call, so it is never stale.
 */
#include "game/features/shop/ui/offers/SaleShopOfferUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/SalesRepository.h"

namespace game {

DESCRIBE(SaleShopOfferUIModel) {
    INJECT(_container, _salesRepository, _clientSaleService, _assetProvider);
}

// Has to run before Title or OfferIcon, as both read _saleInfo without a null check.
void SaleShopOfferUIModel::OnInject() {
    _saleInfo = _salesRepository->FindSaleInfo(_saleId);
    _saleStaticModel = _clientSaleService->GetClientSaleById(_saleId);
}

std::string SaleShopOfferUIModel::Title() const {
    return Localization::Get(_saleInfo->title_key);
}

Ref<Sprite> SaleShopOfferUIModel::OfferIcon() const {
    return _assetProvider->ProvideResourceByName(_saleInfo->hud_icon);
}

int SaleShopOfferUIModel::TimeLeft() const {
    return _clientSaleService->GetClientSaleRemainingTime(_saleId);
}

} // namespace game
