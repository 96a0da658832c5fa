/*
 * Covers the figures from the spins, the draft and the missing tokens that a player can buy to
 * their bonuses, badges, shelves and models. Tests either buy through the menus, with the store
 * and the server told to fail where that matters, or write ownership straight into the park's data
 * with Own. TokensOwned, Draft and GalleryBonus then read the result from the services, so that
 * what the screen says and what the player has can be checked apart. Static records are changed in
 * place to reach rare states, which affects the running game at once. The last test uses another
 * fixture, which enters the event's island.
 */
#include "backend/LocalServer.h"
#include "engine/core/Content.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/MeshRenderer.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/figures/ui/collection/EpicResearchMenuWidget.h"
#include "game/features/figures/ui/collection/EpicResearchWidget.h"
#include "game/features/figures/ui/collection/EpicResearchesSubMenu.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/widgets/FigureResearchRewardWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingView.h"
#include "game/ui/UIComponent.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "platform/kits/StoreKit.h"
#include "support/RotatingEventTest.h"
#include "support/ShopTest.h"

namespace {

using namespace game;

class Figures : public support::ShopTest {
protected:
    static constexpr const char* Sheriff = "FIGURE_SHERIFF_BEAR";

    void LaunchWithGems() {
        Launch();
        // Buying opens the shop, so it is closed again and the tests begin at the HUD.
        BuyGems();
        player->Back();
        player->Wait(1);
    }

    /// All that have been won, also those that have become levels.
    static int TokensOwned() {
        int tokens = 0;
        for (const auto& [id, owned] : Service<MarketGameDynamicModel>()->premiumResearches) {
            // The entry at an index is what the step from that level to the next one costs.
            const List<double> prices = Service<PremiumResearchSystem>()->GetResearchStaticModel(id)->TokensNeeded();
            tokens += owned->tokens;
            // Adds the tokens that were spent on levels already reached. With prices of 2, 5 and
            // 10, a figure at level 2 with 3 tokens left counts 3 + 2 + 5 = 10.
            for (int level = 0; level < owned->level; ++level) {
                tokens += ToInt(prices[level]);
            }
        }
        return tokens;
    }

    // Replaces whatever the player had of that figure, without any purchase or request to the
    // server.
    static void Own(const std::string& id, int level, int tokens) {
        const auto owned = New<PremiumResearchDynamicModel>();
        owned->templateId = id;
        owned->level = level;
        owned->tokens = tokens;
        Service<MarketGameDynamicModel>()->premiumResearches.Set(id, owned);
        // The bonuses are worked out from the owned figures, so they have to be refreshed after
        // the data was changed behind the system's back.
        Service<PremiumResearchSystem>()->RefreshAll();
    }

    // The figures now on offer, each with the number of tokens that its card sells.
    static Map<std::string, int> Draft() {
        return Service<GalvoraPremiumResearchesDraftController>()->GetSaveCandidates();
    }

    static double GalleryBonus() {
        return Service<PremiumResearchSystem>()->GetResearchMultiplier(eResearchType::SHOP_EARNING_MULT,
                                                                       "SHOOTING_GALLERY");
    }

    // Hands out the game's own record and not a copy, and several tests rely on that when they
    // change its maximum level or its visibility.
    static Ref<PremiumResearchStaticModel> Record(const std::string& id) {
        return Service<PremiumResearchSystem>()->GetResearchStaticModel(id);
    }
};

TEST_F(Figures, ASpinCostsItsGemsAndGivesTheTokensThatItPromises) {
    LaunchWithGems();
    const int gems = Gems();
    Press("CollectionButton");
    Press("GetFiguresButton");
    player->Wait(1);
    Press("DeluxeMachine");
    Press("SpinButton");
    CollectRewards();

    EXPECT_EQ(Gems(), gems - Service<MarketGameStaticModel>()->GetGachaSpin("RARE_GACHA_SPIN")->amount);
    // The machine promises 12, 6 and 1 tokens, 19 in all. The sum is checked again after a new
    // launch, because the server has to have kept them.
    EXPECT_EQ(TokensOwned(), 12 + 6 + 1);
    Relaunch();
    EXPECT_EQ(TokensOwned(), 12 + 6 + 1);
}

TEST_F(Figures, TheEpicSpinNeedsItsPackAndIsNotLostWhenItFails) {
    Launch();
    bool isRefused = false;
    // Nothing has been bought yet, so the spin must report its refusal through the callback
    // instead of giving rewards.
    Service<GalvoraSpinsAdapter>()->LaunchSpin("EPIC_GACHA_SPIN", {}, Unowned([&](int) { isRefused = true; }));
    player->Wait(1);
    EXPECT_TRUE(isRefused);

    OpenShopAt("FiguresTab");
    Press("EpicMachine");
    // First the store fails, before any money is taken. The switch belongs to the shared store, so
    // it is turned off again for the purchase below.
    platform::StoreKit::Default().isFailing = true;
    Press("BuySpinButton");
    ExpectErrorOver("ShopGachaInfoPopup");
    platform::StoreKit::Default().isFailing = false;

    // Now the payment goes through but the spin that should follow is refused once. The player has
    // paid and has no tokens yet.
    player->Server().RefuseNext("Spin/Launch", 1);
    Press("BuySpinButton");
    Pay();
    player->Wait(1);
    EXPECT_NE(player->Menus().First(), "ShopGachaInfoPopup") << "an error is shown";
    EXPECT_EQ(TokensOwned(), 0);

    Relaunch();
    OpenShopAt("FiguresTab");
    Press("EpicMachine");
    // There is no Pay() after this press: the pack that was paid for before the relaunch is still
    // there and is used up now.
    Press("BuySpinButton");
    CollectRewards();
    EXPECT_EQ(TokensOwned(), 24 + 15 + 6 + 1);

    Press("EpicMachine");
    Press("BuySpinButton");
    // With the pack gone, a further spin has to ask for money again, which shows that the earlier
    // payment was good for one spin only.
    EXPECT_TRUE(player->WaitUntil([this] { return player->CanTap("PayButton"); }, PatienceSeconds));
}

TEST_F(Figures, TheMissingTokensBoughtInARidesTabRaiseItsIncomeUpToTheLastLevel) {
    LaunchWithGems();
    const Ref<IEpicResearchesUIService> figures = Service<IEpicResearchesUIService>();
    player->Tap("SHOOTING_GALLERY");
    Press("FiguresTab");
    for (int level = 1; level <= 2; ++level) {
        EXPECT_TRUE(figures->CanUpgradePremiumResearch(Sheriff));
        Press("FIGURE_SHERIFF_BEAR/BuyTokensButton");
        Press("AcceptButton");
        // The tab counts one ahead of the bonus: after the first purchase it says Level 2, while
        // the income has grown by one step of bonus_per_level.
        const std::string levelAfterIt = fmt::format("Level {}", level + 1);
        // Checked straight after the purchase, when the bar is still filling. The new level may
        // appear only once that is over.
        EXPECT_FALSE(player->Shows(levelAfterIt)) << "before the bar has filled";
        EXPECT_TRUE(player->WaitUntil([&] { return player->Shows(levelAfterIt); }, PatienceSeconds));
        CollectRewards();
        EXPECT_NEAR(GalleryBonus(), 1 + level * Record(Sheriff)->bonus_per_level, 1e-6);
        EXPECT_EQ(player->Menus(), List<std::string>{"RideMenu"});
    }
    EXPECT_TRUE(player->Shows("0/5"));

    // The figure now stands at level 2, so lowering the maximum to 2 makes it complete without
    // buying all the other levels.
    Record(Sheriff)->max_level = 2;
    EXPECT_FALSE(figures->CanUpgradePremiumResearch(Sheriff));
}

TEST_F(Figures, ARidesTabWearsABadgeWhileThePlayerCanBuyOneOfItsFigures) {
    options.variables.push_back("premium_bonuses=true"); // Extras have a tab of their own, and do not count.
    Launch();
    // The wheel has to count as built, or its sheet could not be shown and paged to.
    Market().FindModel("FERRIS_WHEEL")->SetLevel(1);
    // At level 5 the next step costs more than the player can pay, so these three cannot cause a
    // badge and the bunny is the only candidate left.
    for (const char* tooDear : {Sheriff, "FIGURE_QUICK_FOX", "FIGURE_HANDY_BEAVER"}) {
        Own(tooDear, 5, 0);
    }
    // With a single level to reach, one purchase completes the bunny and must take the badge away.
    Record("FIGURE_BALLOON_BUNNY")->max_level = 1;
    const Ref<Tutorial> lesson = Service<TutorialSystem>()->FindTutorial(ETutorial::ManagerV4LevelUp);
    // Marks the lesson as unfinished. Setting the last completed step to the number of steps
    // further down finishes it, without playing it.
    lesson->LastCompletedStep = 0;
    Ui().ShowRideMenu(*Market().FindModel("FERRIS_WHEEL"));
    const auto hasBadge = [this] {
        // The badge is looked up again at each call after a pause, since paging and purchases need
        // time to change the tab.
        player->Wait(1.5);
        const Ref<Node> tab = Ui().FindMenu("RideMenu")->GetNode().FindDescendant("FiguresTab");
        return tab->FindDescendant("Badge")->IsActiveInHierarchy();
    };
    EXPECT_FALSE(hasBadge()) << "The first lessons point at other things";
    lesson->LastCompletedStep = lesson->Steps;
    EXPECT_TRUE(hasBadge());
    Press("PrevRideButton");
    // The gallery's figure is one of those that are too dear, so the badge has to follow the ride
    // that is shown.
    EXPECT_FALSE(hasBadge());
    Press("NextRideButton");
    EXPECT_TRUE(hasBadge());

    Press("FiguresTab");
    Press("FIGURE_BALLOON_BUNNY/BuyTokensButton");
    Press("AcceptButton");
    CollectRewards();
    EXPECT_FALSE(hasBadge());
}

TEST_F(Figures, ANewPlayersDraftSellsACardForThePriceThatItShowsAndIsShuffledForGems) {
    LaunchWithGems();
    // Loads an empty draft, as a new player has, from which the menu has to make three cards of
    // its own.
    Service<GalvoraPremiumResearchesDraftController>()->LoadCandidates({});
    Ui().ShowFiguresPurchaseMenu();
    player->Wait(1);
    ASSERT_EQ(Draft().Count(), 3);

    const std::string id = Draft().Keys().First();
    const int amount = Draft().GetOr(id);
    const int price = Service<ConversorsUseCases>()->CalculatePremiumResearchConvertPrize(id, amount);
    const int gems = Gems();
    EXPECT_TRUE(player->Shows(std::to_string(price)));

    // The refused purchase must leave the card where it was. The player then closes the error and
    // buys the same card again.
    player->Server().RefuseNext("User/GetPremiumResearch", 1);
    Press(id + "/BuyFigureButton");
    Press("AcceptButton");
    player->Wait(1);
    EXPECT_TRUE(Draft().Contains(id));
    player->Back();

    Press(id + "/BuyFigureButton");
    Press("AcceptButton");
    CollectRewards();
    // Just one price is missing after two attempts, so the refused one has cost nothing.
    EXPECT_EQ(Gems(), gems - price);
    EXPECT_EQ(TokensOwned(), amount);
    EXPECT_FALSE(Draft().Contains(id));

    // The card that was sold is no longer among these, so only those still on offer are compared
    // with the shuffled ones.
    const List<std::string> before = Draft().Keys();
    Press("ShuffleFiguresButton");
    player->Wait(1);
    EXPECT_EQ(Gems(), gems - price - Service<GalvoraPremiumResearchesDraftController>()->RerollPrice());
    EXPECT_FALSE(before.Any([](const std::string& old) { return Draft().Contains(old); }));
    EXPECT_TRUE(player->CanTap("ShuffleFiguresButton"));
}

TEST_F(Figures, OnlyThoseWithSomethingLeftToGiveAreOnOffer) {
    constexpr const char* Nights = "FIGURE_SLEEPY_BEAR";
    constexpr const char* Expansions = "ISLAND_MINIATURE";
    // Closes everything and opens the menu anew, so that each answer reflects the ownership set
    // just before.
    const auto offered = [this] {
        CloseMenus();
        Ui().ShowFiguresPurchaseMenu();
        player->Wait(1);
        return Draft().Keys();
    };
    Launch();
    ASSERT_EQ(offered().Count(), 3);
    for (const Ref<PremiumResearchStaticModel>& figure : Service<PremiumResearchSystem>()->StaticModels()) {
        // Completes all the figures with a group of 0 or more, apart from two whose bonuses are of
        // other kinds.
        if (figure->group >= 0 && figure->id != Nights && figure->id != Expansions) {
            Own(figure->id, figure->max_level, 0);
        }
    }
    EXPECT_THAT(offered(), testing::UnorderedElementsAre(Nights, Expansions));
    // Both remaining figures are already on the cards, so a shuffle would have nothing to exchange
    // them for.
    EXPECT_FALSE(player->CanTap("ShuffleFiguresButton")) << "There are no others";

    // With the island expanded to its top, the figure that helps with expansions has nothing left
    // to give, although it is not complete itself.
    Market().CurrentIslandModel()->evolution = Market().CurrentIslandModel()->MaxEvolutionLevel();
    EXPECT_THAT(offered(), testing::ElementsAre(Nights));
    Own(Nights, Record(Nights)->max_level, 0);
    EXPECT_THAT(offered(), testing::IsEmpty());
    EXPECT_FALSE(player->Shows(Localization::Get("UI_FIGURES_ON_OFFER")));
    CloseMenus();
    // The shop has a section for the draft too, and its heading must be gone there as well when
    // nothing is on offer.
    Ui().ShowShopGachaSection();
    player->Wait(1);
    EXPECT_FALSE(player->Shows(Localization::Get("UI_FIGURES_ON_OFFER")));
    Picture("FiguresAllComplete");

    Market().CreateNewIsland("water");
    // The new island can still be expanded, so that figure comes back. The other one stays away
    // because it is complete.
    EXPECT_THAT(offered(), testing::ElementsAre(Expansions)) << "Another island is there to expand";
}

TEST_F(Figures, TheOpenDraftChangesItsCardsWhenItsCountdownEnds) {
    Launch();
    Ui().ShowFiguresPurchaseMenu();
    player->Wait(1);
    const List<std::string> before = Draft().Keys();
    // Moves the last reset two days back instead of waiting, so the countdown is over while the
    // menu stays open.
    Service<GalvoraPremiumResearchesDraftController>()->LastResetTimeStamp -= 48 * Hour;
    player->Wait(2);

    EXPECT_NE(Draft().Keys(), before);
    // The new draft must also have reached the open menu, where each of its figures needs a card
    // that can be bought.
    EXPECT_TRUE(Draft().Keys().All([this](const auto& id) { return player->CanTap(id + "/BuyFigureButton"); }));
}

TEST_F(Figures, OwnedAndCompleteOnesShowTheirLevelsAndAnOwnedCarIsListed) {
    Launch();
    // One figure is complete and the next is only under way, so the buy button must be missing on
    // the first and present on the second.
    Own(Sheriff, Record(Sheriff)->max_level, 0);
    Own("FIGURE_QUICK_FOX", 2, 3);
    Own("PREMIUM_CAR_SPORTS", 2, 0);

    player->Tap("SHOOTING_GALLERY");
    Press("FiguresTab");
    EXPECT_FALSE(player->CanTap("FIGURE_SHERIFF_BEAR/BuyTokensButton"));
    EXPECT_TRUE(player->CanTap("FIGURE_QUICK_FOX/BuyTokensButton"));
    // This remark belongs to the event's island and must not appear in the ordinary park.
    EXPECT_FALSE(player->Shows("not the event's"));
    Picture("FiguresOwnedTab");
    CloseMenus();

    Press("CollectionButton");
    ScrollTo(Sheriff);
    player->Drag({40, 560}, {40, 460});
    Picture("FiguresOwnedCollection");
    Press(Sheriff);
    EXPECT_TRUE(player->Shows(Localization::Get("UI_MAX")));
    Picture("FiguresComplete");
    CloseMenus();

    Ui().ShowParkingMenu(*Market().parkingController());
    Press("VehiclesTab");
    EXPECT_TRUE(player->Shows(Localization::GetFormatted("UI_ISLAND_LEVEL", 2)));
    Picture("FiguresOwnedCars");
}

TEST_F(Figures, AnOwnedOneStandsInTheCarParkWhereATreeWas) {
    Launch();
    // Level 0 with a single token is enough to count as owned.
    Own("VIP_MONEY", 0, 1);
    Market().CurrentIslandModel()->money = 1e9;
    Market().TryToLevelUpGenerator("PARKING");
    player->Wait(3);
    Picture("FiguresCarPark");
    Node& carPark = Market().parkingController()->ParkingView()->ParkingVisualModel()->GetNode();
    // The owned figure takes the place of the tree on its own spot, while the spot of a figure
    // that is not owned keeps its tree.
    EXPECT_FALSE(carPark.Find("BankerSpot/Tree"));
    EXPECT_TRUE(carPark.Find("BankerSpot/vip_money"));
    EXPECT_TRUE(carPark.Find("GuideSpot/Tree"));
}

TEST_F(Figures, TheCollectionHasTheShelvesOfTheIslandThatThePlayerIsOn) {
    Launch();
    // A shelf is recognised by its label, which must equal the ride's localised name exactly.
    const auto hasShelf = [](const std::string& ride) {
        return Ui()
            .FindMenu("PremiumResearchesMenu")
            ->GetNode()
            .GetComponentsInChildren<Label>()
            .Any([&](const auto& label) { return label->Text() == Localization::Get(ride, "SHOPS"); });
    };
    Press("CollectionButton");
    EXPECT_TRUE(hasShelf("SHOOTING_GALLERY"));
    CloseMenus();

    Market().CreateNewIsland("water");
    Market().ChangeIsland("water");
    // The journey takes a while and may end with greetings, so both are dealt with before the
    // collection is opened.
    player->Wait(10);
    CloseMenus();
    Press("CollectionButton");
    EXPECT_TRUE(hasShelf("BUMPER_BOATS"));
    EXPECT_FALSE(hasShelf("SHOOTING_GALLERY"));
    Press("FIGURE_SLEEPY_BEAR");
    Picture("FiguresWaterStage");
}

TEST_F(Figures, ThePlainDraftSellsThroughItsOwnPopup) {
    options.variables.push_back("premium_bonuses=true");
    LaunchWithGems();
    OpenShopAt("FiguresTab");
    // Remembered before the purchase, because the card that is bought disappears from the draft.
    // The press reaches the first card, hence the first value and key below.
    const Map<std::string, int> draft = Draft();
    Press("PremiumResearchDraft/BuyFigureButton");
    ASSERT_TRUE(IsOpen("BuyPremiumResearchPopup"));
    Press("AcceptButton");
    CollectRewards();
    EXPECT_EQ(TokensOwned(), draft.Values().First());
    EXPECT_FALSE(Draft().Contains(draft.Keys().First()));
}

TEST_F(Figures, TheCollectionListsAFigureThatComesLaterAndClosesInTwoSteps) {
    Launch();
    const auto listed = [] {
        return Ui().FindMenu("PremiumResearchesMenu")->GetNode().GetComponentsInChildren<EpicResearchWidget>().Count();
    };
    // Hides the figure before the collection opens. Later it is shown again and the list must be
    // longer by exactly one.
    Record(Sheriff)->show_in_menu = false;
    Press("CollectionButton");
    const int before = listed();
    Press("FIGURE_SLEEPY_BEAR");
    EXPECT_TRUE(player->Shows("10% longer"));
    // The first step back closes only the details of the figure, and the second closes the
    // collection.
    player->Back();
    player->Wait(1);
    EXPECT_TRUE(IsOpen("PremiumResearchesMenu"));
    player->Back();
    player->Wait(0.1);
    // Looked at a tenth of a second after closing, when the menu must still exist but has already
    // lost some of its opacity.
    EXPECT_LT(CanvasGroup::AlphaAt(Ui().FindMenu("PremiumResearchesMenu")->GetNode()), 0.9f) << "It fades away";
    player->Wait(1);
    EXPECT_FALSE(IsOpen("PremiumResearchesMenu"));

    Record(Sheriff)->show_in_menu = true;
    Press("CollectionButton");
    EXPECT_EQ(listed(), before + 1);
}

TEST_F(Figures, TheOlderListOfCarsPutsAnOwnedOneFirst) {
    // Only starts the game, so that the content can be replaced before Ready() lets it go on to
    // the park.
    Start();
    std::string pool = Content::ReadText("prefabs/park/GameplayPool.xml");
    // Puts the entry before @PeopleView, which gives "@CarEntry, @PeopleView". If the pool had no
    // such text, insert would throw std::out_of_range.
    Content::Provide("prefabs/park/GameplayPool.xml", pool.insert(pool.find("@PeopleView"), "@CarEntry, "));
    // A small stand-alone entry with the fields that the widget expects. Its locked and unlocked
    // backgrounds are what tells the two kinds of cars apart.
    Content::Provide("prefabs/CarEntry.xml", R"(<Column name="CarEntry" as="PremiumCarMenuWidget">
        <Box field="_lockedBackground"/><Box field="_unlockedBackground _bonusTab"/>
        <Card field="_researchWidget" as="Button MarketButton PremiumCarWidget" _openButton="."
              _grayMaterial="figure_grey" _uiMaterial="figure_colour">
          <Text field="_titleLabel"/><FigureWidget field="_figureWidget"/>
          <FigureProgress/><FigureBonus valueField="_bonusLabel"/>
        </Card>
      </Column>)");
    player->Ready();
    Own("PREMIUM_CAR_CAMPER", 1, 0);
    // The pool string has to be the name of the entry provided above, since the list fetches its
    // rows by it.
    const Ref<Node> layout = Assets::ParsePrefab(R"(<Box as="CanvasGroup EpicResearchesSubMenu" _canvasGroup=".">
        <Column field="_epicResearchMenuGroup" as="EpicResearchMenuGroup" _researchMenuGroupParent="."
                _poolString="CarEntry"/>
      </Box>)");
    const Ref<Node> page = Instantiate(layout, Ui().UIContainer().GetNode(), drive::ParkProbe::ParkContainer());
    const auto list = page->GetComponent<EpicResearchesSubMenu>();
    // Answers one value for each row in the order of the list, true for a car that is owned.
    const auto owned = [&] {
        return page->GetComponentsInChildren<EpicResearchMenuWidget>().Select(
            [](const auto& entry) { return entry->IsResearchActive(); });
    };

    // The list must be initialised before it is shown, as it is built here by hand and not by a
    // menu.
    list->Initialize();
    list->ShowAnimated(0.1f);
    player->Wait(0.5);
    // The camper is the only car owned, so it must stand first, followed by one that is not owned.
    EXPECT_THAT(owned(), testing::ElementsAre(true, false));
    list->HideAnimated(0.1f);
    player->Wait(0.5);
    // Hiding gives the rows back, so none may be left below the page.
    EXPECT_TRUE(owned().IsEmpty());
}

TEST_F(Figures, ARewardWithoutAModelLeavesThePedestalEmpty) {
    Launch();
    const auto odd = New<PremiumResearchStaticModel>();
    odd->id = "NO_ADS_DESC";
    odd->type = "OFFLINE_DURATION";
    odd->icon = odd->bonus_icon = "icon_star";
    odd->tier = 3; // It has no pedestal of its own.
    // The reward names the figure by its id alone, so the made-up record has to be among the
    // static ones before it is shown.
    Service<MarketGameStaticModel>()->premiumResearches.Set(odd->id, odd);

    const auto figuresShownFor = [this](const std::string& id) {
        Service<IRewardsUIService>()->ShowRewards(
            List<Ref<GachaPrizesModel>>{New<GachaPrizesModel>("RESEARCH", id, 1)});
        player->Wait(1);
        // The parent holds the pedestal as well as the figure, so one child is taken off: two
        // children mean one figure, and one child means none.
        const int besideThePedestal = Scenes::FindComponent<FigureStudio>()->_figureParent->Children().Count() - 1;
        // The rewards are collected after the count, because closing them would clear the stage,
        // and before the next call shows its own.
        CollectRewards();
        return besideThePedestal;
    };
    EXPECT_EQ(figuresShownFor(Sheriff), 1);
    EXPECT_EQ(figuresShownFor(odd->id), 0);
    // Each of the faults raised so far must be about the tier without a name, so a fault about the
    // missing model would fail the test.
    EXPECT_THAT(Faults::Take(), testing::Each(testing::HasSubstr("TIER_3"))) << "nor does that tier have a name";
}

TEST_F(Figures, EachHasAModelAndAllItsTexts) {
    Launch();
    for (const std::string& id : Service<MarketGameStaticModel>()->premiumResearchesPricing.Keys()) {
        EXPECT_TRUE(Assets::HasPrefab("Galvora/Figures3D/" + ToLower(id))) << id;
        const auto card = Service<IEpicResearchesUIService>()->GetEpicResearchWidgetUIModel(id);
        // A name without a translation would come back as the id itself, and a bonus without one
        // as its key ending in _DESC.
        EXPECT_NE(card->NameLocalized(), id);
        EXPECT_FALSE(card->BonusName().ends_with("_DESC")) << id;
        EXPECT_TRUE(card->FigureUIModel()->FigureIcon() && card->BonusIcon()) << id;
    }
    // Goes through the research records themselves, which need not have a price and so may be
    // missing from the loop above.
    for (const Ref<PremiumResearchStaticModel>& research : Service<PremiumResearchSystem>()->StaticModels()) {
        EXPECT_TRUE(Localization::Has(research->type + "_DESC", "RESEARCHES")) << research->id;
    }
}

using FiguresAtTheEvent = support::RotatingEventTest;

TEST_F(FiguresAtTheEvent, TheirPageSaysThatTheyDoNotCountThereAndTheShopHasNone) {
    // Without having arrived at the event the rest would look at the ordinary park, so a failure
    // there ends the test.
    ASSERT_NO_FATAL_FAILURE(Enter());
    Ui().ShowParkingMenu(*Market().parkingController());
    Press("FiguresTab");
    player->Wait(0.5);
    EXPECT_TRUE(player->Shows("not the event's"));
    Picture("FiguresAtTheEvent");

    player->Back();
    Press("ShopButton");
    player->Wait(1);
    // Neither tab may be there, and either one alone is enough to fail the check.
    EXPECT_FALSE(player->CanTap("FiguresTab") || player->CanTap("BoostersTab"));
    Picture("ShopAtTheEvent");
}

} // namespace
