#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"

namespace game {

/// The pack of the weekend's sale that suits the player's purchase tier.
class IWeekendSaleOfferMenuUIModel : public virtual Object {
public:
    virtual std::string SaleId() const = 0;
    virtual std::string InAppId() const = 0;
    virtual std::string TimeLeftText() const = 0;
    virtual bool IsOver() const = 0;
    virtual GachaItemUIModels GachaItemModels() const = 0;
    virtual Ref<IInAppOfferButtonUIModel> OfferButtonModel() const = 0;
};

/// Serves the `WeekendSaleOfferMenu`.
class IWeekendSaleOfferMenuUIService : public virtual Object {
public:
    /// Nothing while no weekend sale runs.
    virtual Ref<IWeekendSaleOfferMenuUIModel> GetMenuUIModel() const = 0;
    virtual void PurchaseSale(const std::string& saleId, const std::string& inAppId) = 0;
};

} // namespace game
