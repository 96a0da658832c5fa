/*
 * Buys the shop's offers on chosen days and checks that cards, sales and ride levels follow.
 * OpenOffersOn sets the day and the number of expansions, which decide the sales on show, and
 * opens the limited offers. ScrollTo brings a control within reach, Buy scrolls and pays, and
 * Cards reads the widgets of the open shop. The last two tests reach the premium ride by expanding
 * the park during play instead.
 */
#include "engine/core/calendar/DateTime.h"
#include "engine/scene/Assets.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleShopWidget.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidget.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetSingle.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MarketMenu.h"
#include "support/OffersTest.h"

namespace {

using namespace game;

class ShopOffers : public support::OffersTest {
protected:
    /// Opens the shop's offers at noon of that day, in a park that counts as expanded so many times.
    void OpenOffersOn(int month, int day, int expansions) {
        LaunchOn(month, day, expansions);
        // The game boots once more with the day and expansions in place. Menus that have opened
        // during the wait are closed, so that they do not cover the shop.
        Relaunch();
        player->Wait(4);
        CloseMenus();
        Ui().ShowShopMenu(eShopSection::LIMITED_OFFERS);
        player->Wait(1.5);
    }

    void ScrollTo(const std::string& control) {
        // Gives up after 20 drags of 140 units each, 2,800 in all, without failing by itself; the
        // press that follows then finds no control.
        for (int drags = 0; drags < 20 && !player->CanTap(control); ++drags) {
            player->Drag({40, 620}, {40, 480});
            player->Wait(1);
        }
        // The picture is named after the part before the first slash: "MultiSale/Tier2/PageButton"
        // gives "ShopMultiSale". A name without a slash is used whole.
        Picture("Shop" + control.substr(0, control.find('/')));
    }

    /// The gems that the pack brought.
    int Buy(const std::string& button) {
        // Hides the base's Buy and hands over to it once the button is in reach.
        ScrollTo(button);
        return OffersTest::Buy(button);
    }

    template <class Card>
    static List<Ref<Card>> Cards() {
        // Searched anew at each call, so cards that have left are not in the list. The shop must
        // be open.
        return Ui().FindMenu("ShopMenu")->GetNode().GetComponentsInChildren<Card>();
    }
};

TEST_F(ShopOffers, ACardLeavesWhenItsSaleIsBought) {
    OpenOffersOn(1, 14, 2);
    // The id is copied before the purchase, because the card is expected to be gone afterwards.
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
    // Once its pack is bought, the page's button answers to another name, and the page no longer
    // offers the purchase.
    EXPECT_TRUE(player->CanTap("Tier2/BoughtPageButton"));
    Press("Tier2/BoughtPageButton");
    EXPECT_FALSE(player->CanTap("MultiSale/BuyPack2"));
    Picture("ShopMultiSaleBought");

    const Ref<IMultiSaleShopOfferWidgetUIModel> sale = Cards<MultiSaleShopOfferWidget>().First()->Model();
    // Cutting the duration makes the sale end within the wait, and the card has to leave without
    // the shop being reopened.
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

TEST_F(ShopOffers, TheVikingShipIsOnSaleFromItsExpansionUntilItIsBought) {
    LaunchOn(1, 14, 0);
    // The park expands while the game runs, so the ride's sale has to start without a relaunch.
    ExpandTo(3);
    CloseMenus();
    Ui().ShowShopPermanentUpgradesSection();
    player->Wait(1.5);
    ScrollTo("BuyRideButton");
    Press("BuyRideButton");
    Pay();
    player->Wait(4);
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 1);
    EXPECT_FALSE(player->CanTap("BuyRideButton"));
}

TEST_F(ShopOffers, TheCardOfASinglePremiumRideSellsIt) {
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    CloseMenus();
    Ui().ShowShopMenu();
    player->Wait(1);
    // The layout binds nodes to the card's fields by name, and one node may serve two, as the buy
    // button does. The names "Built" and "BuySingleButton" are there for the test to find.
    const Ref<Node> layout = Assets::ParsePrefab(R"(<Card as="PremiumGeneratorShopWidgetSingle" size="900 900">
        <Text field="_titleLabel"/><Text field="_descriptionLabel"/><Icon field="_generatorIcon" sprite="icon_star"/>
        <Box field="_availableBackground"/><Box name="Built" field="_builtBackground _checkIcon"/>
        <BuffBonusViewsContainerShop field="_buffBonusViewsContainer"/>
        <InfoButton as="MarketButton" field="_infoButton"/><Chip field="_timerGroup" labelField="_timerLabel"/>
        <SalePurchaseButton name="BuySingleButton" field="_buyButton _buyButtonObject"/>
      </Card>)");
    const auto card = Instantiate(layout, Ui().FindMenu("ShopMenu")->GetNode(), drive::ParkProbe::ParkContainer())
                          ->GetComponent<PremiumGeneratorShopWidgetSingle>();
    // The test places the card itself, so it also makes these calls, with the data coming last.
    card->Initialize();
    card->SubscribeToEvents();
    card->SetData(Service<ClientSaleService>()->GetClientSaleById("premium_generator_viking_ride"), nullptr);
    EXPECT_FALSE(card->GetNode().Find("Built")->IsActiveSelf());

    Press("BuySingleButton");
    Pay();
    player->Wait(4);
    // The card is told to refresh before its "Built" mark is read.
    card->Refresh();
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 1);
    EXPECT_TRUE(card->GetNode().Find("Built")->IsActiveSelf());
}

} // namespace
