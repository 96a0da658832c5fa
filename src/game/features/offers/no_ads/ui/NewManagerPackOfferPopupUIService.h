#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// The starter pack: a general manager, money and gems.
class INewManagerPackOfferPopupUIModel : public IOfferPriceUIModel {
public:
    virtual std::string DurationFormatted() const = 0;
    virtual double Money() const = 0;
    virtual int Gems() const = 0;
};

/// Holds what was read as the popup opened.
class NewManagerPackOfferPopupUIModel : public FixedOfferPrice<INewManagerPackOfferPopupUIModel> {
public:
    std::string DurationFormatted() const override { return durationFormatted; }
    double Money() const override { return money; }
    int Gems() const override { return gems; }

    std::string durationFormatted;
    double money = 0;
    int gems = 0;
};

/// Serves the `NewManagerPackOfferPopup`.
class INewManagerPackOfferPopupUIService : public virtual Object {
public:
    virtual Ref<INewManagerPackOfferPopupUIModel> GetPopupUIModel(const std::string& saleStaticId) const = 0;
    virtual void TryClosePackOffer(const Action<>& onAccept, const Action<>& onCancel) = 0;
    virtual void OpenGeneralManagerInfo() = 0;
    virtual void PurchasePackOffer() = 0;
};

} // namespace game
