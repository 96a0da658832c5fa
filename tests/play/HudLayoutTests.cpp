#include "engine/ui/UISpace.h"
#include "engine/ui/events/EventSystem.h"
#include "game/hud/MainMenu.h"
#include "support/Devices.h"
#include "support/RotatingEventTest.h"

#include <map>

namespace game {
namespace {

using support::Device;

constexpr int SaturdayNoon = 1745064000;
constexpr int LastEvolution = 3;

/// The part of the screen that is left to the park.
constexpr float ClearWidth = 0.6f;
constexpr float ClearHeight = 0.5f;

bool Overlap(const Rect& a, const Rect& b) {
    const Vec2 shared = glm::min(a.Max(), b.Max()) - glm::max(a.Min(), b.Min());
    return shared.x > 0 && shared.y > 0;
}

/// The HUD at its fullest: on a Saturday, with an event, the pass, the arcade and the sales.
class HudLayoutTest : public support::RotatingEventTest, public testing::WithParamInterface<Device> {
protected:
    HudLayoutTest() {
        options.width = GetParam().width;
        options.height = GetParam().height;
        options.steppedClockStart = SaturdayNoon;
        showsSales = true;
    }

    void ReachLatePark() {
        Launch();
        Market().CurrentIslandModel()->evolution = LastEvolution;
        Market().SetStatistic("REACH_EVOLUTION_MAIN", LastEvolution);
        Market().SetStatistic("ATTENDEDCUSTOMERS_TOTAL", 1000);
        Relaunch(Hour + 60);
        GetParam().Apply();
    }

    /// Lets the offers arrive, and sends away the menus that announce them.
    void Settle() {
        for (int round = 0; round < 10; ++round) {
            player->Wait(3);
            Ui().HideAllMenusInstantly();
        }
        player->Wait(2);
    }

    /// Where the HUD's buttons are, by their paths. One that is scrolled out of its column does not count.
    static std::map<std::string, Rect> Buttons() {
        std::map<std::string, Rect> buttons;
        for (const PressableControl& control : EventSystem::PressableControls()) {
            if (control.node->GetComponentInParent<MainMenu>()) {
                buttons[control.node->Path()] = UISpace::ScreenRect(*control.node->GetComponent<RectTransform>());
            }
        }
        return buttons;
    }

    void ExpectAFrameAroundThePark(const std::string& picture, int fewestButtons) {
        Picture(fmt::format("{}.{}", picture, GetParam().name));
        const Vec2 halfClear = Screen::Size() * Vec2(ClearWidth, ClearHeight) / 2.f;
        const Rect middle = Rect::Between(Screen::Size() / 2.f - halfClear, Screen::Size() / 2.f + halfClear);
        const std::map<std::string, Rect> buttons = Buttons();

        EXPECT_GE(std::ssize(buttons), fewestButtons);
        for (const auto& [path, rect] : buttons) {
            EXPECT_FALSE(Overlap(rect, middle)) << path;
            for (const auto& [otherPath, other] : buttons) {
                const bool isApart = path < otherPath && !otherPath.starts_with(path + "/");
                EXPECT_FALSE(isApart && Overlap(rect, other)) << path << " and " << otherPath;
            }
        }
    }
};

TEST_P(HudLayoutTest, NoButtonCoversAnotherOrTheMiddleOfThePark) {
    ReachLatePark();
    Settle();
    ExpectAFrameAroundThePark("LatePark", /*fewestButtons=*/18);

    Market().ChangeIsland("eventQuest");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/true));
    Settle();
    ExpectAFrameAroundThePark("EventIsland", /*fewestButtons=*/10);
}

INSTANTIATE_TEST_SUITE_P(On, HudLayoutTest, testing::ValuesIn(support::Devices), testing::PrintToStringParamName());

} // namespace
} // namespace game
