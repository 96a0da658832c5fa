/*
 * Makes sure that a player who goes on tapping in one place does not pay gems by accident. One
 * suite taps beside a free button until nothing changes any more, and reads the gems spent from
 * the player stored on the server. The other follows buttons that come up one after the other and
 * requires that neighbours in the chain do not overlap on the screen. Both open their menus
 * straight through the UI system.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/EventSystem.h"
#include "game/base/data/user/UserModel.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "support/MenuOpenings.h"
#include "support/PlayTest.h"

namespace game {
namespace {

/// Who is not done yet taps the same place again, also when the menu has changed under his finger.
struct FreeButton {
    const char* name;
    // A plain function pointer, so the lambdas in the table below cannot capture anything and get
    // the UI system handed in.
    void (*openItsMenu)(GalvoraUISystem& ui);
    const char* control;   ///< Or the end of its name.
    const char* gemButton; ///< What is on offer once all that is free has been used.
};

// GoogleTest finds this by its name and signature, and PrintToStringParamName makes the test's
// name of what it prints. The names must therefore be unique and consist of letters, digits and
// underscores.
void PrintTo(const FreeButton& button, std::ostream* out) {
    *out << button.name;
}

class TapAgainTest : public support::PlayTest, public testing::WithParamInterface<FreeButton> {
protected:
    backend::PlayerStore& Store() { return player->Server().Server().Store(); }
    backend::Player Stored() { return Store().FindById(Service<UserModel>()->id_user).value(); }

    /// Prizes bring gems meanwhile, so what the player owns does not tell.
    int GemsSpent() { return Stored().DynamicData()["statistics"]["SPENT_gems"]["int_value"].AsInt(); }

    // Gives the gems to the stored player on the server and starts again so that the game loads
    // them. Without gems in hand, a tap on a gem button could not spend any and the test would
    // prove nothing.
    void LaunchWithGems(int gems) {
        Launch();
        // This is a copy, so the change counts only once it is stored again.
        backend::Player stored = Stored();
        stored.Earn(backend::Player::Gems, gems);
        Store().Store(stored);
        Relaunch();
        CloseMenus();
    }

    /// Until no menu has come or gone for longer than a video and the roulette's wheel take.
    void ExpectNoGemToBePaidAt(Vec2 place) {
        constexpr int LongestWaitSeconds = 40;
        for (int idleSeconds = 0; idleSeconds < LongestWaitSeconds; ++idleSeconds) {
            // Noted before the tap, so that a failure names the menu that was tapped and not the
            // one that followed.
            const List<std::string> menus = player->Menus();
            player->Tap(place);
            player->Wait(1);
            ASSERT_EQ(GemsSpent(), 0) << "paid in " << menus.First();
            if (player->Menus() != menus) {
                // A change starts the count anew. If a menu closes after 39 quiet seconds, the
                // loop goes on from 1 and taps for another 39.
                idleSeconds = 0;
            }
        }
    }
};

TEST_P(TapAgainTest, PaysNoGemWhereSomethingWasFree) {
    LaunchWithGems(1000);
    const auto open = [this] {
        GetParam().openItsMenu(*Service<GalvoraUISystem>());
        player->Wait(1);
    };
    open();
    const auto isFree = [](const drive::Target& target) { return target.name.ends_with(GetParam().control); };
    // Measured once, before the first tap. The taps stay at this place whatever comes up there
    // later.
    const Vec2 middle = player->Controls().Where(isFree).First().point;
    for (const Vec2 aside : {Vec2(40, 0), Vec2(40, -28)}) {
        // An ASSERT inside the helper leaves only the helper, so this macro is needed to end the
        // test as well.
        ASSERT_NO_FATAL_FAILURE(ExpectNoGemToBePaidAt(middle + aside));
    }
    CloseMenus();
    open();
    // Shows that the taps did reach the free button. Had they missed it, no gem would have been
    // spent either, but the button would still be there.
    EXPECT_FALSE(player->Controls().Any(isFree)) << "All that was free has been used.";
    EXPECT_TRUE(player->CanTap(GetParam().gemButton));
}

INSTANTIATE_TEST_SUITE_P(
    On, TapAgainTest,
    testing::Values(
        FreeButton{"Roulette", [](GalvoraUISystem& ui) { ui.ShowRouletteMenu(); }, "VideoSpinButton", "GemsSpinButton"},
        FreeButton{"ManagerBox", [](GalvoraUISystem& ui) { ui.ShowBuyManagersPackMenu(/*showEvent=*/false); },
                   "FreePackButton", "SeveralPacksButton"},
        FreeButton{"CarnivalBox", [](GalvoraUISystem& ui) { ui.ShowBuyManagersPackMenu(/*showEvent=*/true); },
                   "FreePackButton", "SeveralPacksButton"}),
    testing::PrintToStringParamName());

/// Buttons that come up one after the other, each by a tap on the one before. Some cost gems.
struct Walk {
    const char* opening; ///< Of the menu that has the first.
    List<std::string> buttons;
};

class GemButtonTest : public support::PlayTest {
protected:
    static void Open(const std::string& opening) {
        const auto isMeant = [&](const support::MenuOpening& other) { return other.name == opening; };
        support::MenuOpening::All().Where(isMeant).First().open(*Service<GalvoraUISystem>());
    }

    // Waits until the button can be tapped and then one second more before it is measured. The
    // path is compared from a slash on, so "minigames_tickets_3/BuyArticleButton" picks the button
    // of that article among others of the same name.
    Rect PlaceOf(const std::string& control) {
        EXPECT_TRUE(player->WaitUntil([&] { return player->CanTap(control); }, PatienceSeconds)) << control;
        player->Wait(1);
        const auto isMeant = [&](const PressableControl& other) { return other.node->Path().ends_with("/" + control); };
        const Ref<Node> button = EventSystem::PressableControls().Where(isMeant).First().node;
        return UISpace::ScreenRect(*button->GetComponent<RectTransform>());
    }

    // Strict comparisons let edges touch: a button from 0 to 10 and one from 10 to 20 do not
    // overlap, since 10 < 10 is false.
    static bool Overlap(const Rect& a, const Rect& b) {
        return a.Min().x < b.Max().x && b.Min().x < a.Max().x && a.Min().y < b.Max().y && b.Min().y < a.Max().y;
    }
};

TEST_F(GemButtonTest, SharesNoPlaceWithTheButtonBeforeOrAfterIt) {
    Launch();
    // With none of these left, the first buttons cannot simply be paid for and lead on to the ones
    // that sell what is missing.
    for (const char* missing : {"discovery_points", "minigames_tickets"}) {
        Service<ICurrenciesSystem>()->SetAmount(missing, 0);
    }
    for (const auto& [opening, buttons] : {
             Walk{"RideMenuWithGemLevels", {"LevelUpTierButton", "EvolveRideButton", "BuyButton"}},
             Walk{"ManagerToHire", {"HireManagerButton", "BuyButton"}},
             Walk{"ManagerToPromote", {"UpgradeManagerButton", "BuyButton"}},
             Walk{"ArcadePlayAgain", {"PlayAgainButton", "minigames_tickets_3/BuyArticleButton"}},
         }) {
        Open(opening);
        Rect place = PlaceOf(buttons.First());
        // Each button is brought up by a tap on the one before it and compared with that one
        // alone. In a chain of three, the first and the third may share a place.
        for (int index = 1; index < buttons.Count(); ++index) {
            player->Tap(buttons[index - 1]);
            const Rect next = PlaceOf(buttons[index]);
            EXPECT_FALSE(Overlap(place, next)) << opening << ": " << buttons[index];
            place = next;
        }
        CloseMenus();
    }
}

} // namespace
} // namespace game
