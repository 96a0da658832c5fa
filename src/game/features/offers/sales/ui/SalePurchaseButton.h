#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace game {

class IInAppsUIService;
class MarketGameStaticModel;
class OfferPriceView;
class SaleStaticModel;

/// The buy button of a sale: its main pack's price and, with a discount, the full price struck out.
class SalePurchaseButton : public MarketButton {
public:
    static void Describe(Type<SalePurchaseButton>& type);

    /// A cent below the nearest whole amount.
    static float RoundToSalePrice(float price);

    void SetData(const Ref<SaleStaticModel>& sale);
    void Refresh();

private:
    std::string FullPrice(const std::string& inAppId, float discount) const;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<IInAppsUIService> _inAppsUIService;
    Ref<OfferPriceView> _priceView;
    Ref<SaleStaticModel> _saleStaticModel;
};

} // namespace game
