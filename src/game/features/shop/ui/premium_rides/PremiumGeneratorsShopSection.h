#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetBase.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

class IPremiumGeneratorUIService;
class PremiumGeneratorShopSubmenuMulti;
class PremiumGeneratorShopSubmenuSingle;

/// Room in the shop for the sales of premium rides. It lists none by itself: a refresh empties and hides its lists.
class PremiumGeneratorsShopSection : public ShopSectionWidget,
                                     public IPremiumGeneratorShopWidgetEventsListener,
                                     public IPremiumGeneratorWidgetEventsListener {
public:
    static void Describe(Type<PremiumGeneratorsShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::PREMIUM_GENERATORS; }
    void OnClientSaleFinished() override { Refresh(); }
    void OnBuyPremiumGeneratorButtonClicked() override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override { ClearSubmenus(); }

private:
    void ClearSubmenus();

    Inject<IPremiumGeneratorUIService> _premiumGeneratorUIService;
    Ref<PremiumGeneratorShopSubmenuSingle> _singleSalesSubmenu;
    Ref<PremiumGeneratorShopSubmenuMulti> _multiSalesSubmenu;
};

} // namespace game
