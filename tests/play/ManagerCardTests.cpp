/*
 * Checks the state of managers below the menus: the card model, the UI service, a few small
 * widgets and the loading of saves. The tests change a manager through its controller or the
 * service and then read the same manager back through the models, so a card must follow changes it
 * did not make itself. Card models and widgets made by hand get their dependencies from the park's
 * container. That container belongs to a launched game, so each test begins with Launch.
 */
#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagerCardUIModel.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/managers/ui/list/GeneratorManagerFilterDropdown.h"
#include "game/features/managers/ui/list/GeneratorManagerStarWidget.h"
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopupService.h"
#include "game/features/managers/ui/packs/RarityProbabilityWidget.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/PlayTest.h"

namespace {

using namespace game;
using CardState = IGeneratorManagerCardUIModel::eState;

constexpr const char* Milo = "MANAGER_FERRIS_WHEEL";

// Adds nothing to PlayTest; it gives these tests a suite name of their own.
class ManagerCardTest : public support::PlayTest {};

TEST_F(ManagerCardTest, FollowsAManagerFromTheFirstFragmentToTheLastLevel) {
    Launch();
    const auto service = Service<IGeneratorManagersUIService>();
    const auto milo = Service<IGeneratorManagersSystem>()->Find(Milo);
    // The card is created once and kept for the whole test, so each later State() also shows that
    // it follows the controller.
    const auto card = drive::ParkProbe::ParkContainer().Create<GeneratorManagerCardUIModel>(milo);
    EXPECT_EQ(card->State(), CardState::LOCKED);
    EXPECT_FALSE(service->GetGeneratorManagerModel(Milo)->IsWidgetActive());

    // Enough of both for all levels, so that the loop below ends at the last level and not for
    // want of fragments or points.
    milo->AddFragments(5000);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5000, {});
    EXPECT_EQ(card->State(), CardState::NEW);
    EXPECT_EQ(service->UpgradeableManagersCount(eGeneratorManagerRarity::COMMON), 1);
    // A manager who could be hired does not count as unseen; that begins with the hire, as the
    // check after LevelUpGeneratorManager shows.
    EXPECT_FALSE(service->HaveUnseenManagers());

    service->LevelUpGeneratorManager(Milo);
    EXPECT_EQ(card->State(), CardState::UNLOCKED);
    EXPECT_TRUE(service->HasAutomationUnlocked(Milo));
    EXPECT_TRUE(service->HaveUnseenManagers());
    service->MarkManagersAsSeen();
    EXPECT_FALSE(service->HaveUnseenManagers());

    // CanLevelUp turns false at the last level, which ends the loop without the test knowing how
    // many levels there are.
    while (milo->Model()->CanLevelUp()) {
        milo->LevelUp();
    }
    EXPECT_EQ(card->State(), CardState::MAX_LEVEL);
    EXPECT_EQ(service->UpgradeableManagersCount(eGeneratorManagerRarity::COMMON), 0);
}

TEST_F(ManagerCardTest, KnowsARideOfAnotherIslandOnlyByItsRecord) {
    Launch();
    const auto service = Service<IGeneratorManagersUIService>();
    EXPECT_TRUE(service->HasGeneratorAssociated("MANAGER_LOG_FLUME"));
    EXPECT_FALSE(service->CanBeUsedInCurrentIsland("MANAGER_LOG_FLUME"));
    // The level comes from the ride, and this ride is not on the island, so -1 stands for no
    // answer. The record alone is enough for HasGeneratorAssociated.
    EXPECT_EQ(service->GetManagerAutomationUnlockLevel("MANAGER_LOG_FLUME"), -1);
    EXPECT_TRUE(service->CanBeUsedInCurrentIsland(IGeneratorManagersUIService::LEGENDARY_MANAGER_ID));
}

TEST_F(ManagerCardTest, StaysAwakeWhileThePlayerIsOnAnotherIslandAndIsPromotedOnlyAtHome) {
    Launch();
    const auto milo = Service<IGeneratorManagersSystem>()->Find(Milo);
    // Called on the controller, LevelUp hires him before he has any fragments, so the ones added
    // next are all left for a promotion.
    milo->LevelUp();
    milo->AddFragments(5000);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5000, {});
    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    // Gives the journey to the other island time to finish before the service is asked.
    player->Wait(20);

    const auto service = Service<IGeneratorManagersUIService>();
    EXPECT_TRUE(service->HasAutomationUnlocked(Milo));
    EXPECT_TRUE(service->GetGeneratorManagerModel(Milo)->IsAutomatizationWidgetActive());
    // He has fragments and points in plenty, so the zero comes from the island alone.
    EXPECT_EQ(service->UpgradeableManagersCount(eGeneratorManagerRarity::COMMON), 0);

    Service<GalvoraUISystem>()->Popups->ShowGeneratorManagerInfoPopup(Milo);
    player->Wait(1);
    EXPECT_THAT(player->Texts(), testing::Contains("Works at the Ferris Wheel, in another park."));
    EXPECT_FALSE(player->CanTap("UpgradeManagerButton"));
}

TEST_F(ManagerCardTest, PromisesNoAutomationWhereNoLevelBringsIt) {
    Launch();
    const auto service = Service<IGeneratorManagersUIService>();
    // Milo is not hired here, so the widget tells what a manager can bring, not what he already
    // does.
    EXPECT_TRUE(service->GetGeneratorManagerModel(Milo)->IsAutomatizationWidgetActive());
    EXPECT_FALSE(service->GetGeneratorManagerModel("MANAGER_SPACE_LAUNCH")->IsAutomatizationWidgetActive());
    // This card is made from an id instead of a controller, the other way to create the model.
    const auto ofTheGallery =
        drive::ParkProbe::ParkContainer().Create<GeneratorManagerCardUIModel>(std::string("MANAGER_NATE_NUTS"));
    EXPECT_FALSE(ofTheGallery->IsAutomatizationWidgetActive());
}

TEST_F(ManagerCardTest, TheSmallerWidgetsWorkInALayoutOfTheirOwn) {
    Launch();
    Container& park = drive::ParkProbe::ParkContainer();
    // The field attributes bind child elements to the fields of the widget around them, and a dot
    // binds the element itself. Both pools start at size 0, so the widgets checked below have to
    // be made from the template.
    const Ref<Node> layout = Instantiate(Assets::ParsePrefab(R"(<Column>
        <Row as="GeneratorManagerStarWidgetsPool" _initialSize="0">
          <Box field="_template" as="AudioPlayer GeneratorManagerStarWidget" _audioSource="." mixer="UI">
            <Box name="Full" field="_fullImage"/><Box field="_emptyImage"/>
          </Box>
        </Row>
        <Row as="RarityProbabilityWidgetsPool" _initialSize="0">
          <Box field="_template" as="RarityProbabilityWidget">
            <Text field="_nameLabel"/><Text field="_probabilityLabel"/>
            <Image field="_nameUnderline"/><Image field="_rarityIcon"/>
          </Box>
        </Row>
        <Dropdown as="GeneratorManagerFilterDropdown" _dropdown="."/>
      </Column>)"));
    // Widgets made by hand are not injected yet, and this has to happen before any Initialize
    // below.
    for (const Ref<BaseWidget>& widget : layout->GetComponentsInChildren<BaseWidget>()) {
        park.InjectInto(*widget);
    }

    const auto stars = layout->GetComponentInChildren<GeneratorManagerStarWidgetsPool>();
    stars->Initialize();
    stars->SetAmount(2, 5);
    // A star counts as full when its Full image is switched on, so two of five gives two true
    // values and then three false ones.
    const auto isFull = [](const auto& star) { return star->GetNode().Find("Full")->IsActiveSelf(); };
    EXPECT_THAT(stars->Widgets().Select(isFull), testing::ElementsAre(true, true, false, false, false));

    const auto chances = layout->GetComponentInChildren<RarityProbabilityWidgetsPool>();
    chances->Initialize();
    const auto box = Service<IManagersPackConfirmationPopupService>()->GetPopupModel("EXPERT_MANAGER_BOX");
    chances->ShowWidgets(box->RarityProbabilities());
    ASSERT_EQ(chances->Widgets().Count(), 1);
    // The search takes the first label in the widget, which is the name, since the layout puts it
    // before the probability.
    EXPECT_EQ(chances->Widgets().First()->GetNode().GetComponentInChildren<Label>()->Text(), "Common");

    const auto filter = layout->GetComponentInChildren<GeneratorManagerFilterDropdown>();
    filter->Initialize();
    filter->SetInitialFilter(eGeneratorManagerFilterType::RARITY);
    EXPECT_EQ(filter->CurrentFilter(), eGeneratorManagerFilterType::RARITY);
}

TEST_F(ManagerCardTest, CarriesOverWhatEarlySavesKeptUnderOtherIds) {
    Launch();
    const auto managers = Service<IGeneratorManagersSystem>();
    const Ref<GeneratorManagersPersistentData> save = New<GeneratorManagersPersistentData>();
    // Both records get level 2 and 3 fragments; one manager is then checked for the level and the
    // other for the fragments.
    for (const char* id : {"MANAGER_SHOOTING_GALLERY", "MANAGER_DIRECTOR"}) {
        save->managers.Add(New<GeneratorManagerPersistentData>());
        save->managers.Last()->id = id;
        save->managers.Last()->level = 2;
        save->managers.Last()->fragments = 3;
    }
    // Loading into the running system is enough to trigger the renaming, without a relaunch.
    managers->LoadPersistentData(save);
    EXPECT_EQ(managers->Find("MANAGER_NATE_NUTS")->Model()->Level(), 2);
    EXPECT_EQ(managers->Find("MANAGER_MAXIMUS_JR")->Model()->Fragments(), 3);
}

} // namespace
