/*
 * Answers what the multi-pack card needs from the sale's static data: whether it has a time limit,
 * its packs, and a tab model for each pack.
 */
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidgetUIModel.h"

#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidgetUIModel.h"

namespace game {

REGISTER(MultiSaleShopOfferWidgetUIModel);

bool MultiSaleShopOfferWidgetUIModel::HasTime() const {
    // A duration of 0 or less counts as no time limit.
    return _saleStaticModel->duration > 0;
}

InAppOfferPreviewUIModels MultiSaleShopOfferWidgetUIModel::InAppOfferPreviewModels() const {
    return InAppOfferPreviewWidgetUIModel::CreateAll(*_container, SaleId(), _saleStaticModel->in_apps);
}

IMultiSaleShopOfferWidgetUIModel::Pages MultiSaleShopOfferWidgetUIModel::PageIndicatorModels() const {
    Pages pages;
    for (const Ref<IInAppOfferPreviewWidgetUIModel>& pack : InAppOfferPreviewModels()) {
        // The count before the addition is the page index: three packs get 0, 1 and 2, the same
        // positions that they have in InAppOfferPreviewModels.
        pages.Add(_container->Create<PageIndicatorMultiSaleShopOfferWidgetUIModel>(pages.Count(), SaleId(),
                                                                                   pack->InAppId(), pack->TierId()));
    }
    return pages;
}

} // namespace game
