/*
 * Measures the HUD on each of the supported devices: its buttons must not cover one another, the
 * middle of the park or a new ride's banner, and no touch target may be invisible. A test launches
 * the game, brings the park to a stage, clears away the menus and then compares screen rectangles.
 * The free functions do the geometry and decide what counts as seen; the fixture sets the clock,
 * screen size and progress. Measuring before the HUD has settled would catch menus and offers that
 * are still arriving.
 */
#include "engine/scene/Scene.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/events/TouchTargets.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/Mask.h"
#include "game/hud/MainMenu.h"
#include "support/Devices.h"
#include "support/RotatingEventTest.h"

#include <map>

namespace game {
namespace {

using support::Device;

// Unix time in seconds: 20197.5 days, so noon in UTC. Day 0 was a Thursday and 20197 leaves 2 when
// divided by 7, hence Saturday.
constexpr int SaturdayNoon = 1745064000;
constexpr int LastEvolution = 3;

/// The corners of what is left to the park, in fractions of the screen: 60 % of its width by half of its height.
const Vec2 ClearFrom{0.2f, 0.275f};
const Vec2 ClearTo{0.8f, 0.775f};

// For rectangles that lie apart, the larger minimum passes the smaller maximum: 0 to 10 and 20 to
// 30 give "from 20 to 10". Overlap relies on such a side not coming out positive.
Rect Intersection(const Rect& a, const Rect& b) {
    return Rect::Between(glm::max(a.Min(), b.Min()), glm::min(a.Max(), b.Max()));
}

// Rectangles that merely share an edge don't overlap, so buttons may stand side by side without a
// gap.
bool Overlap(const Rect& a, const Rect& b) {
    const Rect shared = Intersection(a, b);
    return shared.width > 0 && shared.height > 0;
}

/// What is scrolled out of a column is left out.
Rect VisiblePartOf(const Node& button) {
    // A button scrolled out entirely is left with no positive area and so overlaps nothing in the
    // later checks. Without a mask above it, the whole button counts.
    const Rect whole = UISpace::ScreenRect(*button.GetComponent<RectTransform>());
    const Ref<Mask> column = button.GetComponentInParent<Mask>();
    return column ? Intersection(whole, UISpace::ScreenRect(column->GetRectTransform())) : whole;
}

/// What is drawn for a control may also lie beside it, in the same widget.
bool IsSeen(const TouchTargets::Target& target) {
    const Ref<Node> widget = target.node->Parent();
    return widget->GetComponentsInChildren<Graphic>().Any([&](const Ref<Graphic>& graphic) {
        // Other kinds of graphic don't count as visible, even where they lie over the target.
        const bool isDrawn = graphic.As<Image>() || graphic.As<Label>();
        // The product is zero as soon as either the graphic itself or the canvas groups around it
        // are fully transparent.
        return isDrawn && graphic->Alpha() * CanvasGroup::AlphaAt(graphic->GetNode()) > 0 &&
               Overlap(UISpace::ScreenRect(graphic->GetRectTransform()), target.screenBounds);
    });
}

// Returns paths rather than a count, so that a failed expectation names the controls.
List<std::string> UnseenTouchTargets() {
    const TouchTargets targets;
    return targets.FrontToBack()
        .Where([](const TouchTargets::Target& target) { return !IsSeen(target); })
        .Select([](const TouchTargets::Target& target) { return target.node->Path(); });
}

/// The HUD at its fullest: on a Saturday, with an event, the pass, the arcade and the sales.
class HudLayoutTest : public support::RotatingEventTest, public testing::WithParamInterface<Device> {
protected:
    // These options must be in place before Launch, which each test calls itself.
    HudLayoutTest() {
        options.width = GetParam().width;
        options.height = GetParam().height;
        options.steppedClockStart = SaturdayNoon;
        showsSales = true;
    }

    // Needs a launched game. The progress is written before the relaunch, so that the new session
    // starts with it, and the device is applied again afterwards.
    void ReachLatePark() {
        Market().CurrentIslandModel()->evolution = LastEvolution;
        Market().SetStatistic("REACH_EVOLUTION_MAIN", LastEvolution);
        Market().SetStatistic("BUILD_ROLLER_COASTER", 1);
        Market().SetStatistic("ATTENDEDCUSTOMERS_TOTAL", 1000);
        Relaunch(Hour + 60);
        GetParam().Apply();
    }

    /// Lets the offers arrive, and sends away the menus that announce them.
    void Settle() {
        // Offers may come one after another, so hiding once isn't enough: ten rounds cover 30
        // seconds, and the last wait lets the HUD come to rest.
        for (int round = 0; round < 10; ++round) {
            player->Wait(3);
            Ui().HideAllMenusInstantly();
        }
        player->Wait(2);
    }

    // Waits up to 60 times 5 seconds for the button. It is asked for again at the end, since up to
    // 10 more seconds may have passed by then.
    bool AwaitBooster() {
        for (int round = 0; round < 60 && !player->CanTap("BoosterButton"); ++round) {
            Ui().HideAllMenusInstantly();
            player->Wait(5);
        }
        // The notice of a full vault stays for some seconds only.
        player->WaitUntil([this] { return !player->CanTap("StarsVaultFullNotificationWidget"); }, 10);
        return player->CanTap("BoosterButton");
    }

    /// Where the HUD's buttons are, by their paths.
    static std::map<std::string, Rect> Buttons() {
        std::map<std::string, Rect> buttons;
        for (const PressableControl& control : EventSystem::PressableControls()) {
            // Leaves out the controls of menus and popups outside the HUD.
            if (control.node->GetComponentInParent<MainMenu>()) {
                buttons[control.node->Path()] = VisiblePartOf(*control.node);
            }
        }
        return buttons;
    }

    void ExpectAFrameAroundThePark(const std::string& picture, int fewestButtons) {
        Picture(fmt::format("{}.{}", picture, GetParam().name));
        const Rect middle = Rect::Between(Screen::Size() * ClearFrom, Screen::Size() * ClearTo);
        const std::map<std::string, Rect> buttons = Buttons();

        // Without a minimum, an empty HUD would pass, as the loops below would have nothing to
        // compare.
        EXPECT_GE(std::ssize(buttons), fewestButtons);
        for (const auto& [path, rect] : buttons) {
            EXPECT_FALSE(Overlap(rect, middle)) << path;
            for (const auto& [otherPath, other] : buttons) {
                // The order of the paths takes each pair once and never a button with itself. A
                // button inside another is exempt: "A/B" may cover "A", but "AB" may not, thanks
                // to the slash.
                const bool isApart = path < otherPath && !otherPath.starts_with(path + "/");
                EXPECT_FALSE(isApart && Overlap(rect, other)) << path << " and " << otherPath;
            }
        }
    }
};

TEST_P(HudLayoutTest, NoButtonCoversAnotherOrTheMiddleOfThePark) {
    Launch();
    ReachLatePark();
    Settle();
    ASSERT_TRUE(AwaitBooster());
    ExpectAFrameAroundThePark("LatePark", /*fewestButtons=*/18);
    EXPECT_TRUE(player->CanTap("SuperVideoButton") && player->CanTap("PiggyBankButton")) << "The offers hide them.";

    Screen::SetSize(1920, 1080);
    player->Wait(0.1);
    ExpectAFrameAroundThePark("WideWindow", /*fewestButtons=*/18);
    EXPECT_TRUE(player->CanTap("GeneralManagerButton")) << "A wide window cuts the offers off.";
    // Back to the device's own size, so that the event island is measured on it and not in the
    // wide window.
    Screen::SetSize(GetParam().width, GetParam().height);
    GetParam().Apply();

    Market().ChangeIsland("eventQuest");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/true));
    Settle();
    ExpectAFrameAroundThePark("EventIsland", /*fewestButtons=*/10);
}

TEST_P(HudLayoutTest, TheBannerOfEachNewRideStandsBetweenTheButtons) {
    options.variables = {"construction_time=false"};
    Launch();
    ReachLatePark();
    Settle();
    ASSERT_TRUE(AwaitBooster());
    // Enough money that the price can't stop either ride from being built.
    Market().AddMoneyAmount(1e15, "main", {});
    for (const std::string ride : {"FERRIS_WHEEL", "ROLLER_COASTER"}) {
        ASSERT_TRUE(Market().TryToLevelUpGenerator(ride));
        player->Wait(2);
        Picture(fmt::format("Banner.{}.{}", ride, GetParam().name));
        const Ref<Node> banner = Scenes::FindNode("Banner");
        // The visible parts are checked one by one, not the rectangle of the banner as a whole.
        for (const char* part : {"Icon", "Ribbon", "Text"}) {
            const Rect place = UISpace::ScreenRect(*banner->FindDescendant(part)->GetComponent<RectTransform>());
            for (const auto& [path, button] : Buttons()) {
                EXPECT_FALSE(Overlap(place, button)) << ride << ": " << path << " over the banner's " << part;
            }
        }
        // The next ride must wait for this animation to end, so that the two banners don't mix.
        ASSERT_TRUE(player->WaitUntil([] { return !Market().IsBuildAnimationOn(); }, 5));
    }
}

// Checked at three stages, because each shows a different set of controls.
TEST_P(HudLayoutTest, NothingUnseenTakesATouch) {
    Launch();
    Settle();
    EXPECT_THAT(UnseenTouchTargets(), testing::IsEmpty()) << "in a young park";

    ReachLatePark();
    Settle();
    EXPECT_THAT(UnseenTouchTargets(), testing::IsEmpty()) << "in a late park";

    Market().ChangeIsland("eventQuest");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/true));
    Settle();
    EXPECT_THAT(UnseenTouchTargets(), testing::IsEmpty()) << "on an event's island";
}

// Each test runs once per device. The device's printed form becomes part of the test's name, so it
// must be unique and consist of letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(On, HudLayoutTest, testing::ValuesIn(support::Devices), testing::PrintToStringParamName());

} // namespace
} // namespace game
