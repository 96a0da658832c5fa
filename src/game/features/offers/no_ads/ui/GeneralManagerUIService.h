#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// What the general manager costs, and for how long the park then goes on earning.
class IGeneralManagerMenuUIModel : public IOfferPriceUIModel {
public:
    static constexpr const char* BENEFIT_HOURS_KEY = "UI_GENERAL_MANAGER_BENEFIT_HOURS_FORMAT";

    virtual std::string DurationFormatted() const = 0;
};

/// Serves the `GeneralManagerNewMenu`.
class IGeneralManagerUIService : public virtual Object {
public:
    virtual Ref<IGeneralManagerMenuUIModel> GetGeneralManagerMenuModel() const = 0;
    virtual void PurchaseGeneralManager() = 0;
};

} // namespace game
