#include "engine/core/calendar/DateTime.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleShopWidget.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidget.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "support/StoreTest.h"

namespace {

using namespace game;

class ShopOffers : public support::StoreTest {
protected:
    ShopOffers() { showsSales = true; }

    /// Opens the shop's offers at noon of that day, in a park that counts as expanded so many times.
    void OpenOffersOn(int month, int day, int expansions) {
        options.steppedClockStart = DateTime(2027, month, day, 12, 0, 0).ToUnixSeconds();
        Launch();
        Service<MarketSystem>()->SetStatistic("REACH_EVOLUTION_MAIN", expansions);
        Relaunch();
        player->Wait(4);
        for (int tries = 0; tries < 8 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(1.5);
        }
        Ui().ShowShopMenu(static_cast<int>(eShopSection::LIMITED_OFFERS));
        player->Wait(1.5);
    }

    void ScrollTo(const std::string& control) {
        for (int drags = 0; drags < 20 && !player->CanTap(control); ++drags) {
            player->Drag({40, 620}, {40, 480});
            player->Wait(1);
        }
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Shot(fmt::format("{}/Shop{}.png", folder, control.substr(0, control.find('/'))));
        }
    }

    /// The gems that the pack brought.
    int Buy(const std::string& button) {
        const int gems = Gems();
        ScrollTo(button);
        Press(button);
        Pay();
        CollectRewards();
        return Gems() - gems;
    }

    template <class Card>
    static List<Ref<Card>> Cards() {
        return Ui().FindMenu("ShopMenu")->GetNode().GetComponentsInChildren<Card>();
    }
};

TEST_F(ShopOffers, ACardLeavesWhenItsSaleIsBought) {
    OpenOffersOn(1, 14, 2);
    const std::string saleId = Cards<ClientSaleShopWidget>().First()->Model()->id;
    EXPECT_GT(Buy("ClientSaleShopWidget/BuySaleButton"), 0);
    EXPECT_FALSE(Service<ClientSaleService>()->IsClientSaleActive(saleId));
    EXPECT_FALSE(Cards<ClientSaleShopWidget>().Any([&](const auto& card) { return card->Model()->id == saleId; }));
}

TEST_F(ShopOffers, ASaleOfSeveralPacksSellsThatOfItsPageAndLeavesWhenItEnds) {
    OpenOffersOn(1, 12, 2);
    ScrollTo("MultiSale/Tier2/PageButton");
    Press("MultiSale/Tier2/PageButton");
    EXPECT_GT(Buy("MultiSale/BuyPack2"), 0);
    EXPECT_TRUE(player->CanTap("Tier2/BoughtPageButton"));

    const Ref<IMultiSaleShopOfferWidgetUIModel> sale = Cards<MultiSaleShopOfferWidget>().First()->Model();
    Service<ClientSaleService>()->GetClientSaleById(sale->SaleId())->duration = 1;
    player->Wait(3);
    EXPECT_TRUE(Cards<MultiSaleShopOfferWidget>().IsEmpty());
}

TEST_F(ShopOffers, TheWeekendSaleIsBoughtOnce) {
    OpenOffersOn(1, 16, 2);
    EXPECT_GT(Buy("WeekendSale/BuyPack1"), 0);
    EXPECT_FALSE(player->CanTap("WeekendSale/BuyPack1"));
}

TEST_F(ShopOffers, TheServersSaleIsBoughtOnce) {
    OpenOffersOn(1, 11, 2);
    EXPECT_GT(Buy("SaleShopWidget/BuySaleButton"), 0);
    EXPECT_FALSE(player->CanTap("SaleShopWidget/BuySaleButton"));
}

TEST_F(ShopOffers, TheSeasonsBannerOpensItsSale) {
    OpenOffersOn(8, 2, 1);
    ScrollTo("SeasonSale");
    Press("SeasonSale");
    EXPECT_TRUE(IsOpen("SeasonalSaleOfferMenu"));
}

} // namespace
