/*
 * Checks how prizes are granted, shown one after another and, where the player can't use them,
 * turned into something else. A prize is owned as soon as it is granted, while a cache holds its
 * amount back from the counters until its presentation has reached it. Most tests go through
 * GrantAndShow, then tap through the menu and compare the amounts held back, the amounts owned and
 * the number of finished callbacks. The later tests cover the spins, purchases and asset lookups
 * around these menus.
 */
#include "backend/LocalServer.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/rewards/spins/GachaExtraMoneyUseCases.h"
#include "game/features/rewards/spins/GalvoraSpinStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/models/LegendaryTokenRewardUIModel.h"
#include "game/features/rewards/ui/models/ManagerRewardUIModel.h"
#include "game/features/rewards/ui/models/RewardUIModel.h"
#include "game/features/store/InGameSystem.h"
#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using Prizes = List<Ref<GachaPrizesModel>>;

constexpr const char* Points = "discovery_points";
constexpr const char* Manager = "MANAGER_FERRIS_WHEEL";

Ref<GachaPrizesModel> Prize(const char* type, const char* id, double amount) {
    return New<GachaPrizesModel>(type, id, amount);
}

class RewardTest : public support::PlayTest {
protected:
    // Closes whatever the launch has opened, so that the menus a test finds afterwards are its
    // own.
    void SetUp() override {
        Launch();
        player->Wait(1);
        Service<GalvoraUISystem>()->HideAllMenusInstantly();
        player->Wait(0.1);
    }

    // Grants first and shows second, with the same prize objects in both calls. What granting
    // writes into them, such as extraTokens, can therefore be read by the menu and by the test.
    void GrantAndShow(const Prizes& prizes, eRewardsMenuType menuType = eRewardsMenuType::BASIC) {
        Service<LocalGachaPrizeModelService>()->AddLocalPrizes(prizes, {"TEST"});
        Service<IRewardsUIService>()->ShowRewards(prizes, Count(), menuType);
    }

    Action<> Count() {
        return Unowned([this] { ++calls; });
    }
    // Builds the card's model for a prize that was already granted and asks how many fragments it
    // takes as the starting point of its bar.
    static int FragmentsBefore(const Ref<GachaPrizesModel>& prize) {
        return drive::ParkProbe::ParkContainer().Create<ManagerRewardUIModel>(prize)->LastFragments();
    }
    // The part of a resource that is owned already but still kept out of its counter.
    static double Held(const char* id) { return Service<IResourcesCacheService>()->GetCachedAmount(id); }
    static double Owned(eResource resource) { return Service<IResourcesUIService>()->GetResourceAmount(resource); }

    // How often a presentation or a menu has reported back. GoogleTest builds a new fixture for
    // each test, so it starts from zero every time.
    int calls = 0;
};

TEST_F(RewardTest, PrizesComeOneByOneAndTheirCountersWaitForThem) {
    GrantAndShow(
        {Prize("RESOURCES", Points, 5), Prize("RESOURCES", "money", 700), Prize("GENERATOR_MANAGER", Manager, 2)},
        eRewardsMenuType::GACHA_BALL);
    EXPECT_EQ(Held(Points), 5);
    // Three points are spent while all five are still held back. The counter must stop at zero and
    // not show a negative number.
    Service<ICurrenciesSystem>()->Subtract(Points, 3, {});
    EXPECT_EQ(Service<IResourcesUIService>()->GetResourceAmountSynchedWithCache(eResource::DISCOVERY_POINTS), 0);

    player->Wait(6);
    EXPECT_TRUE(player->Shows("1/3"));
    EXPECT_NEAR(Held(Points), 0, 1e-6);
    // The prize was granted as "money", so this also shows that the cache finds an id whatever its
    // case.
    EXPECT_EQ(Held("MONEY"), 700);

    Press("TapArea", 4);
    EXPECT_TRUE(player->Shows("2/3"));
    EXPECT_NEAR(Held("money"), 0, 1e-6);

    // The first tap goes on, and the second only ends the change.
    player->Tap("TapArea");
    // Short enough for the second tap to fall into the change to the third prize. If that tap
    // counted as a step of its own, the third prize would be skipped.
    player->Wait(0.4);
    player->Tap("TapArea");
    EXPECT_TRUE(player->Shows("3/3"));
    player->Wait(3); // The manager's bar fills.
    // The last prize is on screen, but the callback has to wait for the tap that closes the menu.
    EXPECT_EQ(calls, 0);

    Press("TapArea", 4);
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_EQ(calls, 1);
}

TEST_F(RewardTest, TheirScreenFadesInInTheColourOfTheFirst) {
    GrantAndShow({Prize("RESOURCES", Points, 5)}, eRewardsMenuType::GACHA_BALL);
    const auto color = [] {
        const Node& menu = Service<GalvoraUISystem>()->CurrentMenu()->GetNode();
        return menu.FindDescendant("Gradient")->GetComponent<Image>()->GetSprite()->Name();
    };
    // Looks at the gradient almost at once and again after two seconds. The same sprite both times
    // means that no other colour shows during the fade.
    player->Wait(0.05);
    const std::string first = color();
    player->Wait(2);
    EXPECT_EQ(color(), first);
}

TEST_F(RewardTest, APresentationThatIsCutShortHoldsNothingBack) {
    GrantAndShow({Prize("RESOURCES", Points, 5), Prize("RESOURCES", "money", 700), Prize("RESOURCES", Points, 3)});
    player->Wait(1.5);
    // Closes the menu without a single tap. Amounts of prizes that were never reached must be
    // released too, and the callback must still come exactly once.
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    player->Wait(6);
    EXPECT_NEAR(Held(Points), 0, 1e-6);
    EXPECT_NEAR(Held("money"), 0, 1e-6);
    EXPECT_EQ(calls, 1);
}

TEST_F(RewardTest, NothingOfAFortuneStaysHeldBack) {
    const Ref<Node> source = Service<GalvoraUISystem>()->MainMenuNode();
    // About 3.3e16, 1.4e17 and 1.1e18, all above 2^53 (about 9e15), from where a double can't hold
    // every whole number. Releasing such an amount in parts can leave a rounding remainder, so the
    // check asks for exactly 0.
    for (const double fortune : {1.0 / 3e-17, 1.0 / 7e-18, 1.0 / 9e-19}) {
        Service<CurrencyRewardsUseCases>()->ShowCurrencyReward("money", fortune, source);
        player->Wait(6);
        EXPECT_EQ(Held("money"), 0) << fortune;
    }
}

TEST_F(RewardTest, ARestartAfterAnAbsenceWaitsUntilThePlayerHasSeenThem) {
    GrantAndShow({Prize("RESOURCES", Points, 5), Prize("RESOURCES", "money", 700)});
    player->Wait(2);
    // The hour away would normally bring a restart, but the open rewards hold it off, even through
    // two more minutes of play.
    player->Away(3600);
    player->Wait(120);
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu"));
    player->Away(1800);
    player->Wait(5);
    Press("TapArea", 4);
    EXPECT_TRUE(player->Shows("700"));
    Press("TapArea", 0.5);
    EXPECT_EQ(calls, 1);
    EXPECT_TRUE(player->WaitUntil([this] { return player->Menus().Contains("WelcomeBackMenu"); }, 20));
    // 3600 + 1800 seconds make the hour and a half. The 120 seconds played between the two
    // absences don't count.
    EXPECT_TRUE(player->Shows("away for 1h 30m")) << "The two minutes in between have been earned already.";
}

TEST_F(RewardTest, NothingToShowHoldsNothingAndCallsBack) {
    Service<IRewardsUIService>()->ShowRewards(Prizes{}, Count());
    // Neither a negative amount nor this unknown type leaves anything to show. There is no wait
    // before the check, so both callbacks have to come during the calls themselves.
    Service<IRewardsUIService>()->ShowRewards(Prizes{Prize("RESOURCES", Points, -3), Prize("SKINS", "hat", 1)},
                                              Count());
    EXPECT_EQ(calls, 2);
    EXPECT_EQ(Held(Points), 0);

    // This reward gets as far as the presentation but has no widget. It must be passed over
    // without a menu, and the callback must still come.
    const List<Ref<IRewardUIModel>> withoutWidget{New<CustomRewardUIModel>("", eRewardType::NONE, nullptr, "", "", 1)};
    Service<IRewardsUIService>()->ShowRewards(withoutWidget, Count());
    player->Wait(2);
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_EQ(calls, 3);
}

TEST_F(RewardTest, ASecondPresentationWaitsForTheFirst) {
    GrantAndShow({Prize("RESOURCES", Points, 5)});
    // Asked for while the first menu is open. Its callback and its money have to wait until the
    // first presentation is closed.
    GrantAndShow({Prize("RESOURCES", "money", 700)});
    player->Wait(4);

    Press("TapArea", 4);
    EXPECT_EQ(calls, 1);
    EXPECT_TRUE(player->Shows("700"));
    Press("TapArea", 4);
    EXPECT_EQ(calls, 2);
    EXPECT_NEAR(Held("money"), 0, 1e-6);
}

TEST_F(RewardTest, FragmentsBeyondAManagersLastLevelArePaidOut) {
    const auto manager = Service<IGeneratorManagersSystem>()->Find(Manager);
    // Stops one level below the highest, where fragments are still of use to the manager.
    while (manager->Model()->Level() + 1 < manager->Model()->CurrentMaxLevel()) {
        manager->LevelUp();
    }
    const int needed = ToInt(manager->Model()->FragmentsLevelUpCost());
    // Fills him up to exactly what the last level costs, so the three of the next prize are all
    // surplus.
    manager->AddFragments(needed - manager->Model()->Fragments());
    const auto spare = Prize("GENERATOR_MANAGER", Manager, 3);
    GrantAndShow({spare});
    EXPECT_EQ(manager->Model()->Fragments(), needed) << "They are kept for as long as he can learn.";
    EXPECT_EQ(FragmentsBefore(spare), needed);

    manager->LevelUp();
    // Leaves ten fragments on a manager who has nothing more to learn. With the thirty of the
    // prize, 10 + 30 = 40 are paid out and none remain.
    manager->RemoveFragments(needed - 10);
    const auto prize = Prize("GENERATOR_MANAGER", Manager, 30);

    GrantAndShow({prize});

    EXPECT_EQ(prize->extraTokens, 40);
    EXPECT_EQ(manager->Model()->Fragments(), 0);
    EXPECT_GT(prize->convertibleResourceAmount, 0);
    // Nobody has tapped through either presentation, so the money of both is still held back in
    // full.
    EXPECT_EQ(Held("money"), spare->convertibleResourceAmount + prize->convertibleResourceAmount);
}

TEST_F(RewardTest, EqualPrizesOfAFigureAreConvertedTogether) {
    const auto figure = Service<PremiumResearchSystem>()->GetResearchStaticModel("FIGURE_QUICK_FOX");
    const auto owned = New<PremiumResearchDynamicModel>();
    owned->templateId = figure->id;
    owned->level = figure->max_level - 1;
    Service<MarketGameDynamicModel>()->premiumResearches.Set(figure->id, owned);
    // Taken while the figure is one level short, before the live model is raised to its last
    // level. Swapping these steps would lose the state from before the prizes.
    Service<PremiumResearchesBackup>()->TakeSnapshot();
    owned->level = figure->max_level;

    // Neither fills the last level, but both together leave two tokens.
    const double needed = figure->TokensNeeded()[owned->level - 1];
    GrantAndShow({Prize("RESEARCH", "FIGURE_QUICK_FOX", needed - 1), Prize("RESEARCH", "FIGURE_QUICK_FOX", 3)});
    // (needed - 1) + 3 is needed + 2, so two tokens become money. Converted one by one, neither
    // prize would have any to spare.
    EXPECT_EQ(Held("money"), Service<GachaExtraMoneyUseCases>()->ConvertTokensToMoney(2, figure->tier));
}

TEST_F(RewardTest, AManagersCardNamesWhatTheirBonusRaises) {
    GrantAndShow({Prize("GENERATOR_MANAGER", Manager, 1), Prize("GENERATOR_MANAGER", "MANAGER_MAXIMUS_JR", 1)});
    player->Wait(2);
    // The text is compared up to the "x", which leaves the size of the bonus open. The second
    // manager isn't tied to one ride, so the card has to name them all.
    EXPECT_TRUE(player->Shows("Ferris Wheel: x"));
    Press("TapArea", 4);
    EXPECT_TRUE(player->Shows("Every ride: x"));
}

TEST_F(RewardTest, ThePlayerKeepsOneOfEveryCollectible) {
    constexpr const char* Figure = "FIGURE_WHALE"; // It recycles for ten points.
    const Ref<ICollectionsSystem> collections = Service<ICollectionsSystem>();
    const Ref<GachaExtraMoneyUseCases> useCases = Service<GachaExtraMoneyUseCases>();

    // Each row gives the copies owned before, the copies won and the points expected. One copy
    // always stays: 0 + 1 leaves no spare, 0 + 2 leaves one for 10 points, and 1 + 2 leaves two
    // for 20.
    for (const auto [before, won, points] : {std::array{0, 1, 0}, {0, 2, 10}, {1, 2, 20}}) {
        collections->ResetCollections();
        // The won copies are added before the conversion, which expects them to be in the
        // collection already and takes the surplus out again.
        collections->AddCollectible(Figure, before + won);
        const auto prize = Prize("COLLECTIBLE", Figure, won);
        useCases->CalculateExtraResourceRewards({prize});
        EXPECT_EQ(collections->FindCollectible(Figure)->Amount(), 1);
        EXPECT_EQ(prize->convertibleResourceAmount, points);
    }
    // Resetting the collections leaves the points alone, so the three rounds add up: 0 + 10 + 20.
    EXPECT_EQ(Owned(eResource::COLLECTIBLE_RECYCLE_POINTS), 30);
}

TEST_F(RewardTest, ASpinAppliesItsPrizesBeforeItReportsAndPassesRefusalsOn) {
    double pointsWon = 0;
    int error = 0;
    const double before = Owned(eResource::DISCOVERY_POINTS);
    const Action<const Prizes&> onWon = Unowned([&](const Prizes& prizes) {
        for (const auto& prize : prizes) {
            pointsWon += prize->json == Points ? prize->value : 0;
        }
        // Checked inside the callback, because only there would it show if the prizes were
        // reported before they were applied.
        EXPECT_EQ(Owned(eResource::DISCOVERY_POINTS), before + pointsWon);
    });
    // Both spins are launched without waiting. The first has to arrive through onWon, and the
    // unknown one has to hand the server's error code to the caller.
    for (const char* spin : {"QUEST_CHEST_SMALL", "NO_SUCH_SPIN"}) {
        Service<GalvoraSpinsAdapter>()->LaunchSpin(spin, onWon, Unowned([&](int code) { error = code; }));
    }
    player->Wait(1);

    EXPECT_GT(pointsWon, 0);
    EXPECT_EQ(error, 703);
}

TEST_F(RewardTest, FreeSpinsHaveAWaitBetweenAndADailyLimit) {
    const auto spin = New<GalvoraSpinStaticModel>();
    spin->free_every_minutes = 1;
    spin->max_free_spins = 2;
    // The spin must be in the tables before the counters are created, since the counter is looked
    // up under this name afterwards.
    Service<IGameStaticModel>()->SetGachaSpin("FREE", spin);
    const auto spins = Service<VideoDailyCounterSpinUseCases>();
    spins->TryToCreateCounters();
    EXPECT_TRUE(spins->IsSpinVideoEnabled("FREE"));
    EXPECT_FALSE(spins->ExistSpinVideo("QUEST_CHEST_SMALL"));

    // After the first use the spin is closed at 58 seconds and open again at 61, one minute being
    // the wait. After the second use the limit of two is reached, so waiting no longer helps.
    for (const bool isOfferedAgain : {true, false}) {
        Service<IDailyCountersSystem>()->Find("FREE")->IncreaseCounter();
        player->Wait(58);
        EXPECT_FALSE(spins->IsSpinVideoEnabled("FREE"));
        player->Wait(3);
        EXPECT_EQ(spins->IsSpinVideoEnabled("FREE"), isOfferedAgain);
    }
}

TEST_F(RewardTest, OnlyOnePurchaseForGemsIsUnderWayAtATime) {
    const auto article = New<InGameStaticModel>();
    article->id = "NO_SUCH_ARTICLE";
    List<PURCHASE_RESULT> results;
    const auto buy = [&] {
        Service<InGameSystem>()->Purchase(article, "SHOP", Unowned([&](PURCHASE_RESULT end) { results.Add(end); }));
    };
    buy();
    // This second call is dropped without any result while the first is under way. The first ends
    // in an error, and that too must clear the way for the purchase after it.
    buy();
    player->Wait(1);
    EXPECT_THAT(results, ElementsAre(PURCHASE_RESULT::ERROR));
    buy();
    player->Wait(1);
    EXPECT_EQ(results.Count(), 2);
}

TEST_F(RewardTest, AConfirmationFollowsItsCostAndRunsTheActionOnlyWhenAffordable) {
    // One gem more than the player has. The menu asks for the cost through the lambda, which
    // refers to this variable, so changing it later changes the price in a menu that is already
    // open.
    double cost = Gems() + 1;
    Service<GalvoraUISystem>()->ShowPurchaseConfirmationMenu({.GetCost = [&] { return cost; }}, Count());
    player->Wait(1);
    Press("BuyButton", 4);
    // The confirmation stays open beneath the menu that the missing gem brings up, and the action
    // hasn't run.
    EXPECT_EQ(player->Menus().Count(), 2);
    EXPECT_EQ(calls, 0);

    // Exactly what the player has, to show that the last gem may be spent. Going back closes only
    // the upper menu, so the same confirmation is pressed again.
    cost = Gems();
    player->Back();
    player->Wait(1);
    Press("BuyButton", 4);
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_EQ(calls, 1);
}

TEST_F(RewardTest, MissingResourcesAreBoughtOnlyWhenTheServerAgrees) {
    const int gems = Gems();
    const double points = Owned(eResource::DISCOVERY_POINTS);
    Service<GalvoraUISystem>()->ShowPurchasesResourcesMenu({}, {{eResource::DISCOVERY_POINTS, 5}}, false, Count());
    player->Wait(1);

    // The server turns the payment down once. No gems may be gone and no callback may come, and
    // the purchase menu has to stay under the message for another try.
    player->Server().RefuseNext("/User/UsePremium", 3);
    Press("BuyButton", 4);
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup", "PurchaseResourcesMenu"));
    EXPECT_EQ(calls, 0);
    EXPECT_EQ(Gems(), gems);

    player->Back();
    player->Wait(1);
    Press("BuyButton", 4);
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_EQ(calls, 1);
    EXPECT_LT(Gems(), gems);
    // Exactly the five missing points, so the refused attempt hasn't added any of its own.
    EXPECT_EQ(Owned(eResource::DISCOVERY_POINTS), points + 5);
}

TEST_F(RewardTest, AnItemThatComesAloneCanBeUsedOnTheSpotAndEqualPrizesAreOne) {
    const auto item = New<GalvoraItemStaticModel>();
    item->type = "DraftBooster";
    Service<IGameStaticModel>()->SetItem("BOOST", item);

    GrantAndShow({Prize("ITEMS", "BOOST", 1)});
    player->Wait(2);
    Press("UseButton", 4);
    EXPECT_EQ(calls, 1);

    // The two gem prizes become one of 5 + 6 = 11, which leaves two cards instead of three. As the
    // item no longer comes alone, its button for using it at once is gone.
    GrantAndShow({Prize("ITEMS", "BOOST", 1), Prize("RESOURCES", "gems", 5), Prize("RESOURCES", "gems", 6)});
    player->Wait(2);
    EXPECT_FALSE(player->CanTap("UseButton"));
    EXPECT_TRUE(player->Shows("1/2")) << "equal prizes are one";
    player->Back();
    player->Wait(2);
    EXPECT_TRUE(player->Shows("11"));
}

TEST_F(RewardTest, TokensFillOneBarForEachLevel) {
    const auto entity = Service<ITokenEntitySystem>()->Get("STAR_CAROUSEL")->Model()->StaticModel();
    const List<int>& needed = entity->LevelUpTokens();
    // One token more than the first level needs, so the prize crosses a level and starts the next
    // one.
    const auto reward = drive::ParkProbe::ParkContainer().Create<LegendaryTokenRewardUIModel>(
        Prize("tokenEntity", "STAR_CAROUSEL", needed[0] + 1));
    const auto amounts = [&] {
        return reward->ProgressBarLevelingModels().Select([](const auto& bar) { return ToInt(bar->CurrentAmount()); });
    };

    // The bars run from 0 to a full first level and end with 1 token in the second.
    EXPECT_THAT(amounts(), ElementsAre(0, needed[0], 1));
    reward->UpdateTokensCache();
    // Once the cache is updated the bar starts from the one token left over, and the level gained
    // is held back as an amount of its own.
    EXPECT_EQ(amounts().First(), 1);
    EXPECT_EQ(Held("STAR_CAROUSEL_LEVEL"), 1);
}

TEST_F(RewardTest, AssetsComeFromTheFirstSourceThatHasThem) {
    const auto assets = Service<IAssetProvider>();
    // The name asked for and the sprite's own name differ here, so a source that maps names must
    // answer before the plain sprite lookup, which serves the clock below.
    EXPECT_EQ(assets->ProvideResourceByName("icon_gems_pack"), Sprite::Load("icon_gems_pile"));
    EXPECT_EQ(assets->ProvideResourceByName("icon_clock"), Sprite::Load("icon_clock"));
    EXPECT_TRUE(assets->ProvideResourceByName<Node>("RewardsMenu"));
    // The name exists as a node, but without a type the lookup doesn't return nodes, so it must
    // come back empty.
    EXPECT_FALSE(assets->ProvideResourceByName("RewardsMenu"));
    EXPECT_FALSE(assets->ProvideResourceByName(""));
}

} // namespace
} // namespace game
