/*
 * Plays the manager boxes through the game's own menus and checks what an opening gives, what it
 * costs and which menus it leaves open. ManagerBoxes supplies the way back through the menus and
 * the offer of one box. ManagersAtWork builds on it with rewritten tables and a server of its own,
 * so that the content of a box is fixed before play begins. Its test follows one manager from the
 * box through the hire and a relaunch to the emptied vault. ManagersAtTheEvent stands apart and
 * looks at the lists from inside a rotating event.
 */
#include "backend/LocalServer.h"
#include "engine/core/locale/Localization.h"
#include "engine/scene/Scene.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/RotatingEventTest.h"
#include "support/TableEdits.h"

namespace game {
namespace {

using testing::ElementsAre;

constexpr const char* Wheel = "FERRIS_WHEEL";
constexpr const char* Milo = "MANAGER_FERRIS_WHEEL";

class ManagerBoxes : public support::PlayTest {
protected:
    /// With no name, back to the park.
    void BackTo(const std::string& menu) {
        // An empty name matches no menu, so the loop then runs until none is left. The limit of 30
        // keeps a menu that refuses to close from holding the test for good; the method returns
        // either way, and the caller's next step shows whether the menu was reached.
        player->Wait(1);
        for (int backs = 0; backs < 30 && !player->Menus().IsEmpty() && player->Menus().First() != menu; ++backs) {
            player->Back();
            player->Wait(0.8);
        }
    }

    // Opens the offer directly, without the way through the list, so it can be called from the
    // park at any point of a test.
    void OfferABox() {
        Service<PopupsSystem>()->ShowManagersPackConfirmationPopup("EXPERT_MANAGER_BOX");
        player->Wait(1);
    }
};

TEST_F(ManagerBoxes, AVideoOpensABoxOfEitherListAndGemsOpenFiveWhileTheNextIsAwaited) {
    Launch();
    BackTo("");
    for (const auto page : {eGeneratorManagersSubMenu::LIST, eGeneratorManagersSubMenu::EVENT}) {
        const std::string rarity = page == eGeneratorManagersSubMenu::LIST ? "COMMON" : "EVENT";
        SCOPED_TRACE(rarity);
        // Read anew for each page, since the check below compares with the amount just before this
        // page's video.
        const int gems = Gems();
        Service<GalvoraUISystem>()->ShowGeneratorManagersMenu(page);
        player->Wait(1);
        Press("BuyManagersButton");
        Press("FreePackButton");
        // The 25 seconds have to cover the video as well as the opening of the box.
        ASSERT_TRUE(player->WaitUntil([this] { return player->Menus().First() == "RewardsMenu"; }, 25));
        BackTo("BuyManagersPackMenu");
        EXPECT_GT(Service<IGeneratorManagersSystem>()->CurrentFragmentsAmount(rarity), 0);
        EXPECT_EQ(Gems(), gems);
        Picture("managers_boxes_" + rarity);

        EXPECT_TRUE(player->Shows("135")) << "the price of five, before the first tap";
        Press("SeveralPacksButton");
        EXPECT_TRUE(player->CanTap("OpenFiveButton"));
        EXPECT_FALSE(player->CanTap("OpenOneButton")) << "a single one comes for a video";
        Picture("managers_five_" + rarity);
        BackTo("GeneratorManagersMenu");
        // Going back to the list shows that the fragments from the box arrived there too, marked
        // as new.
        EXPECT_TRUE(player->Shows(Localization::Get("UI_REWARD_NEW")));
        Picture("managers_cards_" + rarity);
    }
}

/// With the orders on, and off.
class ManagersAtWork : public ManagerBoxes, public testing::WithParamInterface<const char*> {
protected:
    // The order matters: variables before Start, tables and server between Start and Ready, so
    // that play begins with the changed boxes.
    void SetUp() override {

        options.variables = {"construction_time=false", GetParam()};
        Start();
        constexpr const char* Packs = "tables/manager_packs.json";
        // The single box leads to a gacha without prizes, the box of five to one that holds the
        // wheel's manager.
        support::EditTable(Packs, "spins", "EXPERT_MANAGER_BOX", "gacha", "NOTHING");
        support::EditTable(Packs, "spins", "EXPERT_MANAGER_BOX", "amount", 1);
        support::EditTable(Packs, "spins", "EXPERT_MANAGER_BOX_X5", "gacha", "WHEEL_CARDS");
        support::EditTable(Packs, "spins", "EXPERT_MANAGER_BOX_X5", "amount", 5);
        // Each gacha has a single entry, so the draw has one possible outcome and the test needs
        // no luck.
        Content::Provide("tables/box_fixture.json", R"({
            "gachaViews": {"WHEEL_CARDS": {"items_quantity": "{\"boxes\": 5}"}, "NOTHING": {"spins": 1}},
            "server": {"gachas": {
                "WHEEL_CARDS": [{"weight": 1, "prizes": [{"category": "WHEEL_MANAGER", "qty": 1, "force_qty": "2"}]}],
                "NOTHING": [{"weight": 1, "prizes": []}]}}})");
        // The server gets the same variables as the game, so both sides agree on whether orders
        // are on.
        backend::LocalServer::Install({.variables = {"construction_time=false", GetParam()}});
        player->Ready();
        BackTo("");
    }
};

INSTANTIATE_TEST_SUITE_P(With, ManagersAtWork, testing::Values("orders=true", "orders=false"));

TEST_P(ManagersAtWork, FiveBoxesHireOneWhoStandsAtTheRideAndEmptiesItsVault) {
    OfferABox();
    Press("OpenOneButton");
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup")) << "An empty box ends the wait with an error";
    BackTo("");

    // Read after the empty box, so whatever that one cost stays out of the sum.
    const int gems = Gems();
    OfferABox();
    Press("OpenFiveButton");
    EXPECT_EQ(Gems(), gems - 5);
    BackTo("");

    Service<MarketSystem>()->TryToLevelUpGenerator(Wheel, true, true, 0, 1);
    Service<ICurrenciesSystem>()->Add("discovery_points", 5, {});
    player->Wait(5);
    BackTo("");
    // The two last taps close the two screens that follow a hire, one for the hire and one for the
    // automation.
    for (const char* control : {"ManagersButton", "NotHired/GeneratorManagerCardWidget_0", "HireManagerButton",
                                "ContinueButton", "ContinueButton"}) {
        Press(control);
    }

    // From here on the manager has to come out of the save, not out of the menus just used.
    Relaunch();
    player->Wait(1);
    BackTo("");
    const Ref<MarketSystem> market = Service<MarketSystem>();
    const auto figures = Scenes::FindComponents<GeneratorManagerView>();
    ASSERT_EQ(figures.Count(), 1);
    const Ref<GeneratorManagerView> figure = figures.First();
    EXPECT_EQ(figure->Id(), Milo);
    EXPECT_LT(glm::distance(figure->GetNode().Position(), market->FindView(Wheel)->GetNode().Position()), 12);
    Service<CameraMovementController>()->FocusOnWorldPointAnimated(figure->GetNode().Position(), 0.1f);

    const auto vault = market->FindController(Wheel).Cast<GeneratorControllerCommon>()->VaultSubController();
    vault->SetRemainingTime(1);
    // The sum is fixed before the wait. The assertion after it rules out an amount of zero, with
    // which the later comparison would hold without any manager.
    const double due = Money() + vault->GetGenerationAmount();
    ASSERT_GT(due, Money());
    player->Wait(4);
    EXPECT_GE(Money(), due);
    // The money alone could have come from elsewhere; an empty vault shows that it was collected.
    EXPECT_FALSE(Service<GeneratorVaultUseCases>()->CanCollect(Wheel));
    Picture("managers_figure");
}

class ManagersAtTheEvent : public support::RotatingEventTest {};

TEST_F(ManagersAtTheEvent, TheButtonOpensTheirOwnListAndTheOthersSayThatTheyRest) {
    // A fatal failure inside Enter would leave only Enter; the macro ends the test as well.
    ASSERT_NO_FATAL_FAILURE(Enter());
    const std::string warning = Localization::Get("UI_MANAGERS_NOT_AT_EVENT");
    Reach("ManagersButton");
    player->Wait(1);
    Picture("managers_managers_at_the_event");
    EXPECT_TRUE(player->Shows("Celeste"));
    EXPECT_FALSE(player->Shows(warning));
    Press("RideManagersTab");
    player->Wait(1);
    EXPECT_TRUE(player->Shows(warning));
}

} // namespace
} // namespace game
