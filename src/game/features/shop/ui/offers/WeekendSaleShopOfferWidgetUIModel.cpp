/*
 * Builds the sale's one pack preview, creating a new model through the container on each call.
 */
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidgetUIModel.h"

namespace game {

REGISTER(WeekendSaleShopOfferWidgetUIModel);

InAppOfferPreviewUIModels WeekendSaleShopOfferWidgetUIModel::InAppOfferPreviewModels() const {
    return {_container->Create<InAppOfferPreviewWidgetUIModel>(SaleId(), _inAppId, /*tierId=*/"")};
}

} // namespace game
