/*
 * Connects the menu of a multi-pack sale to its data through two interfaces. A sale id fetches a
 * read-only model with the timer and pack previews; buying goes back through the service.
 */
#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"

namespace game {

/// A client sale of several packs.
class IMultiSaleOfferMenuUIModel : public virtual Object {
public:
    virtual bool HasTime() const = 0;
    virtual std::string TimeLeftText() const = 0;
    virtual bool IsOver() const = 0;
    virtual InAppOfferPreviewUIModels InAppOfferPreviewModels() const = 0;
};

/// Serves the `MultiSaleOfferMenu`.
class IMultiSaleOfferMenuUIService : public virtual Object {
public:
    virtual Ref<IMultiSaleOfferMenuUIModel> GetMenuUIModel(const std::string& saleId) const = 0;
    // Needs both ids, since the sale id alone does not say which pack is bought.
    virtual void PurchaseOffer(const std::string& saleId, const std::string& inAppId) = 0;
};

} // namespace game
