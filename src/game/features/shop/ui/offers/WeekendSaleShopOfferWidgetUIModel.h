/*
 * Declares a weekend sale's model as the common sale model plus the id of one pack.
 */
#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/shop/ui/offers/SaleShopOfferUIModel.h"

namespace game {

/// The weekend's sale, with the one pack that the player's purchase tier picks.
class IWeekendSaleShopOfferWidgetUIModel : public virtual ISaleShopOfferUIModel {
public:
    virtual std::string InAppId() const = 0;
};

// Virtual inheritance leaves a single ISaleShopOfferUIModel here, so the getters written in
// SaleShopOfferUIModel also answer calls made through IWeekendSaleShopOfferWidgetUIModel.
class WeekendSaleShopOfferWidgetUIModel : public SaleShopOfferUIModel, public IWeekendSaleShopOfferWidgetUIModel {
public:
    WeekendSaleShopOfferWidgetUIModel(std::string saleId, std::string inAppId)
        : SaleShopOfferUIModel(std::move(saleId)), _inAppId(std::move(inAppId)) {}

    std::string InAppId() const override { return _inAppId; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override;

private:
    std::string _inAppId;
};

} // namespace game
