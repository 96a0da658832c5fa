#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/shop/ui/offers/SaleShopOfferUIModel.h"

namespace game {

class IPageIndicatorMultiSaleShopOfferWidgetUIModel;

/// A sale whose packs are all on offer, each on a page of its own.
class IMultiSaleShopOfferWidgetUIModel : public virtual ISaleShopOfferUIModel {
public:
    using Pages = List<Ref<IPageIndicatorMultiSaleShopOfferWidgetUIModel>>;

    /// False for a sale that never ends.
    virtual bool HasTime() const = 0;
    virtual Pages PageIndicatorModels() const = 0;
};

class MultiSaleShopOfferWidgetUIModel : public SaleShopOfferUIModel, public IMultiSaleShopOfferWidgetUIModel {
public:
    explicit MultiSaleShopOfferWidgetUIModel(std::string saleId) : SaleShopOfferUIModel(std::move(saleId)) {}

    bool HasTime() const override;
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override;
    Pages PageIndicatorModels() const override;
};

} // namespace game
