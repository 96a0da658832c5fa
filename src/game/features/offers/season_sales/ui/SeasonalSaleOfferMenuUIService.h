#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

/// A season sale of several packs.
class ISeasonalSaleOfferMenuUIModel : public virtual Object {
public:
    virtual std::string SeasonSaleId() const = 0;
    virtual std::string TimeLeftText() const = 0;
    virtual InAppOfferPreviewUIModels InAppOfferPreviewModels() const = 0;
    virtual std::string SeasonSaleVisualId() const = 0;
};

/// Serves the `SeasonalSaleOfferMenu`.
class ISeasonalSaleOfferMenuUIService : public virtual Object {
public:
    virtual Ref<ISeasonalSaleOfferMenuUIModel> GetMenuUIModel(const Ref<SeasonSaleModel>& saleModel) const = 0;
    /// Buying any one pack ends the sale.
    virtual void PurchaseOffer(const std::string& saleId, const std::string& inAppId) = 0;
};

} // namespace game
