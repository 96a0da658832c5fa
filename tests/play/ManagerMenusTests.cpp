/*
 * Walks through the manager menus the way a player does: hiring, paging, buying missing cards and
 * opening boxes. SetUp launches the game, and each test then sets the scene through the services,
 * mostly with fragments and discovery points, before it taps. Results are read from the screen and
 * from the services, so a menu that looks right without changing the game fails too. The lists of
 * open menus begin with the topmost one.
 */
#include "backend/LocalServer.h"
#include "drive/library/Bot.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using testing::ElementsAre;

constexpr const char* Wheel = "FERRIS_WHEEL";
constexpr const char* Milo = "MANAGER_FERRIS_WHEEL";

class ManagerMenus : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(1);
    }

    // Being static, it can be called from lambdas that capture nothing. The id has to exist, since
    // the result of Find is dereferenced at once.
    static IGeneratorManagerController& Manager(const std::string& id) {
        return *Service<IGeneratorManagersSystem>()->Find(id);
    }
    // Sums the fragments of the common rarity, not those of a single manager.
    static int Cards() { return Service<IGeneratorManagersSystem>()->CurrentFragmentsAmount("COMMON"); }

    void OfferABox() {
        Service<PopupsSystem>()->ShowManagersPackConfirmationPopup("EXPERT_MANAGER_BOX");
        player->Wait(1);
    }
};

TEST_F(ManagerMenus, AHiredManagerMovesUpAndEmptiesTheVaultFromThenOn) {
    // Two fragments and five points cover the first level, so HireManagerButton hires without a
    // purchase. With one fragment it leads to an offer instead, as a later test shows.
    Manager(Milo).AddFragments(2);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5, {});
    Press("ManagersButton");
    Press("NotHired/GeneratorManagerCardWidget_0");
    // Milo's is the first card, so there is nobody before him to page to.
    EXPECT_FALSE(player->CanTap("PrevManagerButton"));
    Press("NextManagerButton");
    EXPECT_TRUE(player->Shows("Shooting Gallery"));
    Press("PrevManagerButton");

    Press("HireManagerButton");
    EXPECT_TRUE(player->Shows("Hired!"));
    Press("ContinueButton");
    EXPECT_TRUE(player->Shows("Automatic!"));
    Press("ContinueButton");
    EXPECT_TRUE(player->CanTap("UpgradeManagerButton"));
    Press("BackButton");
    EXPECT_TRUE(player->CanTap("Hired/GeneratorManagerCardWidget_0"));

    // The automation has to hold after a restart, which shows that the hire was saved.
    Relaunch();
    EXPECT_TRUE(Service<GeneratorVaultUseCases>()->IsAutomationUnlocked("FERRIS_WHEEL"));
}

TEST_F(ManagerMenus, PagingLeavesTheArrowUnderTheFinger) {
    // Answers the point where the arrow would be tapped, so that two managers' pages can be
    // compared by position.
    const auto arrow = [this] {
        const auto isArrow = [](const drive::Target& control) { return control.name == "NextManagerButton"; };
        return player->Controls().Where(isArrow).First().point;
    };
    Press("ManagersButton");
    Press("GeneratorManagerCardWidget_0");
    const Vec2 place = arrow();
    Press("NextManagerButton");
    EXPECT_EQ(arrow(), place) << "also where a manager has less to say";
}

TEST_F(ManagerMenus, AManagerIsShownBeforeThePlayerHasAnyCards) {
    Press("ManagersButton");
    Press("GeneratorManagerCardWidget_0");
    EXPECT_TRUE(player->CanTap("HireManagerButton"));
}

TEST_F(ManagerMenus, ThoseOfThisParkComeFirstAmongThoseWithoutCards) {
    // One card puts Milo at the top although his ride stays behind on the first island. The second
    // place then shows the order among those without cards.
    Manager(Milo).AddFragments(1);
    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    player->Wait(20);

    const auto list = Service<IGeneratorManagersMenuUIService>()->GetMenuUIModel()->ListSubMenuUIModel();
    const auto cards = list->LockedManagers(eGeneratorManagerRarity::COMMON);
    EXPECT_EQ(cards[0]->Id(), Milo);
    EXPECT_EQ(cards[1]->Id(), "MANAGER_BUMPER_BOATS");
}

TEST_F(ManagerMenus, TheListOpensOnTheOneWhomTheBadgeMeans) {
    for (const Ref<IGeneratorManagerController>& manager : Service<IGeneratorManagersSystem>()->Managers()) {
        // Everyone but Milo is hired, so he is the one left under NotHired wherever the list would
        // otherwise begin.
        if (manager != &Manager(Milo)) {
            manager->LevelUp();
        }
    }
    Manager(Milo).AddFragments(2);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5, {});
    Press("ManagersButton");
    EXPECT_TRUE(player->CanTap("NotHired/GeneratorManagerCardWidget_0"));
}

TEST_F(ManagerMenus, WhatIsMissingForALevelIsBoughtForGems) {
    // One fragment short of the two that a hire takes, while the points suffice, so the gems pay
    // for the missing card.
    Manager(Milo).AddFragments(1);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5, {});
    const int gems = Gems();
    Press("ManagersButton");
    Press("GeneratorManagerCardWidget_0");
    Press("HireManagerButton");
    Press("BuyButton");
    player->Wait(1);
    EXPECT_EQ(Manager(Milo).Model()->Level(), 1);
    EXPECT_LT(Gems(), gems);
    EXPECT_EQ(player->Menus().First(), "GeneratorManagerHiredMenu");
}

TEST_F(ManagerMenus, ARideStopsAtItsManagersCapAndGoesOnOnceTheMissingCardsAreBought) {
    const Ref<MarketSystem> market = Service<MarketSystem>();
    const Ref<GeneratorModelBase> wheel = market->GetGeneratorModel(Wheel);
    Service<ICurrenciesSystem>()->Add("money", 1e12, {});
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {});
    // Again one card short, so the manager cannot be hired for free once the ride reaches its cap.
    Manager(Milo).AddFragments(1);
    const int cap = wheel->LevelLockedByManager();
    // Without a cap below the ride's own last level, the disabled buttons later would prove
    // nothing about the manager.
    ASSERT_LT(cap, wheel->MaxLevel());
    // Runs on each poll: it tries a level, starts the construction if that is refused, and stops
    // one short of the cap. With a cap of 10 it would end at 9, which leaves the last step to the
    // button.
    const auto raiseWheel = [&] {
        if (!market->TryToLevelUpGenerator(Wheel)) {
            market->TryToPurchaseStartConstruction(Wheel);
        }
        return wheel->Level() == cap - 1;
    };
    ASSERT_TRUE(player->WaitUntil(raiseWheel, 90));

    drive::BotHands hands(*player);
    ASSERT_TRUE(hands.PressAt(Wheel, "UpgradeProductButton"));
    // The speed has a cap of its own, which must be reached as well before UpgradeSpeedButton can
    // be expected to rest because of the manager.
    while (player->CanTap("UpgradeSpeedButton") && wheel->SpeedLevel() < wheel->SpeedLevelLockedByManager()) {
        Press("UpgradeSpeedButton");
    }
    player->Wait(1);
    EXPECT_EQ(wheel->Level(), cap);
    EXPECT_FALSE(player->CanTap("UpgradeProductButton"));
    EXPECT_FALSE(player->CanTap("UpgradeSpeedButton"));
    EXPECT_TRUE(player->Shows("Milo"));
    Picture("ride_at_managers_cap");

    const int gems = Gems();
    Press("HireManagerButton");
    Press("BuyButton");
    player->Wait(1);
    Press("ContinueButton");
    Press("ContinueButton");
    EXPECT_LT(Gems(), gems);
    Press("UpgradeProductButton");
    // One level above the old cap shows that the hire raised it.
    EXPECT_EQ(wheel->Level(), cap + 1);
    EXPECT_TRUE(player->CanTap("UpgradeSpeedButton"));
}

TEST_F(ManagerMenus, TheBotHiresAManagerWhoseCardsItHas) {
    Manager("MANAGER_NATE_NUTS").AddFragments(2);
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {});
    drive::Bot bot(*player);
    // The condition reads the manager's state, so it does not matter which way through the menus
    // the bot takes.
    EXPECT_TRUE(bot.PlayUntil([] { return Manager("MANAGER_NATE_NUTS").Model()->IsUnlocked(); }, 10));
}

TEST_F(ManagerMenus, TheListLeadsToTheBoxesAndABoxToItsOffer) {
    Press("ManagersButton");
    Press("BuyManagersButton");
    EXPECT_EQ(player->Menus().First(), "BuyManagersPackMenu");
    Press("BuyPackButton");
    EXPECT_EQ(player->Menus().First(), "ManagersPackConfirmationPopup");
}

TEST_F(ManagerMenus, ABoxCostsGemsOnlyWhenItIsOpened) {
    const Ref<CallAddPremium> gift = Service<CallFactory>()->Create<CallAddPremium>();
    // The gems come through a server call, so the server knows of them when a box is paid.
    gift->SetCurrency("gems");
    gift->SetAmount(100);
    gift->Call({});
    player->Wait(1);
    const int gems = Gems();
    OfferABox();
    Press("OpenFiveButton");
    // The gems do not reach for five, so another menu opens on top and the offer stays below it as
    // the last of the two.
    EXPECT_EQ(player->Menus().Last(), "ManagersPackConfirmationPopup");
    EXPECT_EQ(player->Menus().Count(), 2);
    player->Back();
    player->Wait(1);

    // The server refuses one launch, so the box fails after the tap. The gems must be unchanged
    // afterwards, and the same box must open on the next attempt.
    player->Server().RefuseNext("Spin/Launch", 1);
    Press("OpenOneButton");
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup"));
    EXPECT_EQ(Gems(), gems);
    player->Back();
    player->Wait(1);

    OfferABox();
    Press("OpenOneButton");
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu"));
    EXPECT_EQ(Gems(), gems - 90);
    EXPECT_GE(Cards(), 20);
}

} // namespace
} // namespace game
