#pragma once

#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetBase.h"

namespace game {

class DraftBoosterSystem;
class SaleItemsContainerWidget;
class SaleStaticModel;

/// A bundle with a premium ride in it. Buying it closes the shop.
class PremiumGeneratorShopWidgetMulti : public PremiumGeneratorShopWidgetBase {
public:
    static void Describe(Type<PremiumGeneratorShopWidgetMulti>& type);

    void SetData(const Ref<SaleStaticModel>& sale,
                 const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) override;
    void Refresh() override;

protected:
    void OnPurchaseSuccess() override;

private:
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Ref<SaleItemsContainerWidget> _saleItemsContainer;
};

} // namespace game
