// What a buy button shows is what the store asks.

#include "engine/ui/UIFixture.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/ui/menus/MenuPages.h"
#include "support/OffersTest.h"
#include "support/RotatingEventTest.h"
#include "support/StorePrices.h"

#include <set>

using namespace game;

namespace {

class OfferButtonTest : public UIFixture {};

// The offer object changes after it was given to the button, as when a sale runs out while its
// price is on screen. The first tap must not buy at a price the player has not seen, so it just
// redraws; the second one counts as a click.
TEST_F(OfferButtonTest, ATapThatFindsAnotherOfferDrawsItAndBuysNothing) {
    Build("<OfferButton/>");
    OfferButton& button = Get<OfferButton>("OfferButton");
    int clicks = 0;
    button.onClick.Add(Unowned([&] { ++clicks; }));
    const auto offer = New<FixedOfferPrice<>>();
    offer->inAppId = "cheap";
    offer->SetPrices("$9.99", "$5.99", 0.4f);
    button.SetOffer(offer);

    // The button is not told of the change and has to find the new product id by itself when
    // tapped.
    offer->inAppId = "regular";
    offer->SetPrices("$9.99", "$9.99", 0);
    fingers::Tap(CenterOf("OfferButton"));
    EXPECT_EQ(clicks, 0);
    EXPECT_EQ(button.InAppId(), "regular");

    fingers::Tap(CenterOf("OfferButton"));
    EXPECT_EQ(clicks, 1);
}

/// Adds looks at buy buttons to a fixture.
template <class Fixture>
class PriceTest : public Fixture {
protected:
    using Fixture::player, Fixture::Ui, Fixture::Press, Fixture::CloseMenus;

    std::string ShownOn(const std::string& button) {
        // A timeout is not reported here. The search below still runs, and gives "no button" if it
        // finds nothing, which then fails the caller's comparison.
        player->WaitUntil([&] { return player->CanTap(button); }, Fixture::PatienceSeconds);
        const auto isIt = [&](const auto& other) {
            // The name alone is not enough, as a popup and the shop can both have a BuySealButton.
            // The one in an inactive menu is passed over.
            return other->GetNode().Name() == button && other->GetNode().IsActiveInHierarchy();
        };
        const Ref<OfferButton> found =
            Ui().GetNode().template GetComponentsInChildren<OfferButton>().FindOrDefault(isIt);
        return found ? found->GetNode().template GetComponentInChildren<OfferPriceView>()->Shown().currentPrice
                     : "no button";
    }

    /// Taps, but does not pay.
    std::string AskedAfter(const std::string& button) {
        Press(button);
        // Cancelling leaves the offer unsold, so that its price can be compared again elsewhere.
        // The store keeps the last price it was asked for.
        Press("CancelPaymentButton");
        player->Wait(1);
        return support::LastPriceOfTheStore();
    }

    /// The price on the button, once the store has asked the same.
    std::string TruePriceOf(const std::string& button) {
        // Read before the tap, while the button is still in front.
        const std::string shown = ShownOn(button);
        EXPECT_EQ(AskedAfter(button), shown) << button;
        return shown;
    }

    std::string PriceInTheShop(eShopSection section, const std::string& button) {
        // Closes the popup first, since its button may bear the same name as the one in the shop
        // and would be read in its place.
        CloseMenus();
        Ui().ShowShopMenu(section);
        player->Wait(1.5);
        // Moves the page by 140 at a time until the button can be tapped, at most 20 times. If it
        // never can, TruePriceOf() below brings out the failure.
        for (int drags = 0; drags < 20 && !player->CanTap(button); ++drags) {
            player->Drag({40, 620}, {40, 480});
            player->Wait(1);
        }
        const std::string price = TruePriceOf(button);
        CloseMenus();
        return price;
    }

    /// Taps all prices on the way down to the gems, which end the page.
    void ExpectTheStoreToAskWhatTheWholeShopShows() {
        CloseMenus();
        Ui().ShowShopMenu();
        player->Wait(1.5);
        // A short drag leaves many prices on screen, so those already tapped are remembered. The
        // text is part of the key, so a button whose price has changed is tapped once more.
        std::set<std::string> tapped;
        for (int drags = 0; drags < 40; ++drags) {
            for (const support::StorePriceOnScreen& price : support::StorePriceOnScreen::All()) {
                if (!tapped.insert(price.path + price.text).second) {
                    continue;
                }
                const std::string asked = price.AskedByTheStore(*player);
                // An empty answer means that the tap opened a menu and not the store, so there is
                // no price to compare.
                if (asked.empty()) {
                    player->Back(); // From the menu that it leads to.
                    player->Wait(1);
                } else {
                    EXPECT_EQ(asked, price.text) << price.path;
                }
                if (Contains(price.path, "tokens_6")) {
                    return;
                }
            }
            player->Drag({40, 620}, {40, 480});
            player->Wait(1);
        }
        // Reached when 40 drags have not brought up tokens_6. Without it, a page that stopped
        // scrolling would pass with most prices untested.
        FAIL() << "The page does not end with the gems.";
    }
};

using Prices = PriceTest<support::OffersTest>;

TEST_F(Prices, AreTheSameInTheHudTheShopAndThePopupsAndAreWhatTheStoreAsks) {
    const auto saleOf = [](const char* variable, const char* pack) {
        // Doubled braces come out as single ones, so the result reads like
        // x2_discount_config={"available":true, and so on, with the pack as its inAppId.
        return fmt::format(R"({}={{"available":true,"duration":36000,"inAppId":"{}","island":"main"}})", variable,
                           pack);
    };
    // Set before the launch. Both sales are bound to the main island, so the second round finds
    // the regular prices.
    options.variables = {"min_ads_to_show_noads=0", saleOf("x2_discount_config", "no_ads_loyal"),
                         saleOf("permanent_manager_config", "no_ads_loyal")};
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    CloseMenus();
    for (const char* island : {"main", "water"}) {
        // Names the island in a failure, as both rounds run the same checks.
        SCOPED_TRACE(island);
        const bool hasSales = std::string(island) == "main";
        Ui().ShowQualitySealMenu();
        const std::string seal = TruePriceOf("BuySealButton");
        // The first price is that of the sale, the second the regular one. A fixed price is needed
        // here, as the comparisons between places would also hold if all of them ignored the sale.
        EXPECT_EQ(seal, hasSales ? "$7.99" : "$9.99");
        EXPECT_EQ(PriceInTheShop(eShopSection::PERMANENT_UPGRADES, "BuySealButton"), seal);

        Ui().ShowGeneralManagerMenu();
        const std::string director = TruePriceOf("BuyManagerButton");
        EXPECT_EQ(PriceInTheShop(eShopSection::PERMANENT_UPGRADES, "HireDirectorButton"), director);

        Ui().ShowNoAdsMenu();
        const std::string noAds = TruePriceOf("BuyNoAdsButton");
        EXPECT_EQ(PriceInTheShop(eShopSection::NO_ADS, "BuyNoAdsButton"), noAds);

        if (hasSales) {
            Press("ManagementButton");
            const std::string ship = TruePriceOf("BuyPremiumRideButton");
            EXPECT_EQ(ship, "$5.99");
            EXPECT_EQ(PriceInTheShop(eShopSection::PERMANENT_UPGRADES, "BuyRideButton"), ship);
            // Comes after the checks that need the sales of the main island. The wait lets the
            // other park load, and the menus it brings are closed.
            Market().ChangeIsland("water");
            player->Wait(8);
            CloseMenus();
        }
        ExpectTheStoreToAskWhatTheWholeShopShows();
    }
}

TEST_F(Prices, FollowAnOfferThatEndsInTheOpenShop) {
    options.variables = {
        R"(x2_discount_config={"available":true,"duration":3600,"inAppId":"no_ads_loyal","island":"main"})"};
    LaunchOn(1, 14, 0);
    Ui().ShowShopPermanentUpgradesSection();
    player->Wait(1.5);
    EXPECT_EQ(ShownOn("BuySealButton"), "$7.99");
    // A time long past, which ends the offer while the shop stays open. The button must redraw by
    // itself, without the section being opened again.
    Service<QualitySealController>()->finishOfferTimeStamp = 1;
    player->Wait(0.1);
    // Taps as well, so that the store is known to ask the regular price and not the one of the
    // ended offer.
    EXPECT_EQ(TruePriceOf("BuySealButton"), "$9.99");
}

using CarnivalPrices = PriceTest<support::RotatingEventTest>;

TEST_F(CarnivalPrices, AreTheSameInTheShopAndThePopupsAndAreWhatTheStoreAsks) {
    // A fatal failure inside Enter() would leave only Enter(). The macro makes it end this test
    // too.
    ASSERT_NO_FATAL_FAILURE(Enter());
    Press("QualitySealBoostButton");
    const std::string seal = TruePriceOf("BuySealButton");
    EXPECT_EQ(PriceInTheShop(eShopSection::PERMANENT_UPGRADES, "BuySealButton"), seal);
    // PriceInTheShop() has closed the menus, so the HUD is free for the next button.
    Press("GeneralManagerBoostButton");
    const std::string director = TruePriceOf("BuyManagerButton");
    EXPECT_EQ(PriceInTheShop(eShopSection::PERMANENT_UPGRADES, "HireDirectorButton"), director);
    Ui().ShowQuestRotatingEventVipOfferMenu();
    player->Wait(1.5);
    // Taken before the tap, while the offer is in front. The pass is not looked up as an
    // OfferButton, so the price asked by the store is searched for among the texts on screen.
    const List<std::string> texts = player->Texts();
    EXPECT_TRUE(texts.Contains(AskedAfter("BuyEventPassButton")));
    ExpectTheStoreToAskWhatTheWholeShopShows();
}

} // namespace
