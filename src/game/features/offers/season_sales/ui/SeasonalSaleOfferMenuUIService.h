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

/// For previews.
class TestSeasonalSaleOfferMenuUIModel : public ISeasonalSaleOfferMenuUIModel {
public:
    std::string SeasonSaleId() const override { return saleId; }
    std::string TimeLeftText() const override { return timeLeftText; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override { return previewModels; }
    std::string SeasonSaleVisualId() const override { return visualId; }

    std::string saleId;
    std::string timeLeftText;
    InAppOfferPreviewUIModels previewModels;
    std::string visualId;
};

/// Serves the `SeasonalSaleOfferMenu`.
class ISeasonalSaleOfferMenuUIService : public virtual Object {
public:
    virtual Ref<ISeasonalSaleOfferMenuUIModel> GetMenuUIModel(const Ref<SeasonSaleModel>& saleModel) const = 0;
    /// Buying any one pack ends the sale.
    virtual void PurchaseOffer(const std::string& saleId, const std::string& inAppId) = 0;
};

} // namespace game
