/*
 * Opens the game's menus one after another on each of the support devices and checks what a player
 * would see there. The one parameterised test launches at the device's size, applies the device,
 * and hands the openings it selects to Examine. Examine clears the screen, opens the menu and lets
 * it settle before it looks at faults, texts and control positions and takes a picture. The
 * openings of one device share a single launched game, so each has to clear away what the one
 * before it left.
 */
#include "engine/ui/RectTransform.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Label.h"
#include "support/Devices.h"
#include "support/MenuOpenings.h"
#include "support/PlayTest.h"
#include "support/StorePrices.h"

#include <regex>

namespace game {
namespace {

using support::Device;
using support::MenuOpening;

constexpr double SettleSeconds = 1.5;

class EveryMenuTest : public support::PlayTest, public testing::WithParamInterface<Device> {
protected:
    void Examine(const MenuOpening& opening) {
        SCOPED_TRACE(opening.name);
        GalvoraUISystem& ui = *Service<GalvoraUISystem>();
        ui.HideAllMenusInstantly();
        player->Wait(0.1);

        Guarded(opening.name, [&] { opening.open(ui); });
        player->Wait(SettleSeconds);

        EXPECT_THAT(Faults::Take(), testing::IsEmpty());
        // A failed assertion leaves only this method, so the loop in the test still goes on to the
        // next menu.
        ASSERT_TRUE(ui.CurrentMenu());
        ExpectReadableTexts(ui.CurrentMenu()->GetNode());
        ExpectControlsInTheSafeArea();
        Picture(fmt::format("{}.{}", opening.name, GetParam().name));
        if (GetParam().name == support::Devices[0].name) { // The others have the same store.
            ExpectTheStoreToAskWhatIsShown(opening);
        }
    }

    void ExpectTheStoreToAskWhatIsShown(const MenuOpening& opening) {
        // The prices are gathered once. After one of them has led elsewhere, the menu must be
        // opened again before the next in the list can be pressed.
        for (const support::StorePriceOnScreen& price : support::StorePriceOnScreen::All()) {
            const std::string asked = price.AskedByTheStore(*player);
            if (asked.empty()) { // It has led to another menu.
                Service<GalvoraUISystem>()->HideAllMenusInstantly();
                player->Wait(0.1);
                opening.open(*Service<GalvoraUISystem>());
                player->Wait(SettleSeconds);
            } else {
                EXPECT_EQ(asked, price.text) << price.path;
            }
        }
    }

    static void ExpectControlsInTheSafeArea() {
        for (const PressableControl& control : EventSystem::PressableControls()) {
            EXPECT_TRUE(Screen::SafeArea().Contains(control.point)) << control.node->Path();
        }
    }

    static void ExpectReadableTexts(const Node& menu) {
        // Finds a raw key such as UI_MAX, or an opening brace before a digit, as in {0}, which a
        // format leaves when its argument was not filled in.
        static const std::regex keyOrUnfilledPlace(R"([A-Z]{2,}_[A-Z0-9_]+|\{\d)");
        for (const Ref<Label>& label : menu.GetComponentsInChildren<Label>()) {
            const std::string text = label->PlainText();
            EXPECT_FALSE(std::regex_search(text, keyOrUnfilledPlace)) << label->GetNode().Path() << ": " << text;
            EXPECT_FALSE(label->IsClipped()) << label->GetNode().Path() << ": " << text;
        }
    }
};

TEST_P(EveryMenuTest, OpensWithoutAFaultARawKeyOrAClippedText) {
    const Device& device = GetParam();
    options.width = device.width;
    options.height = device.height;
    Launch();
    device.Apply();
    player->Wait(SettleSeconds);

    // GALVORA_MENUS narrows it to the openings whose names hold that text.
    const char* only = std::getenv("GALVORA_MENUS");
    int opened = 0;
    for (const MenuOpening& opening : MenuOpening::All()) {
        if (!only || Contains(opening.name, only)) {
            Examine(opening);
            ++opened;
        }
    }
    // A filter that fits no name would otherwise skip every opening and let the test pass without
    // a single check.
    EXPECT_GT(opened, 0) << "No menu's name holds " << (only ? only : "");
}

INSTANTIATE_TEST_SUITE_P(On, EveryMenuTest, testing::ValuesIn(support::Devices), testing::PrintToStringParamName());

} // namespace
} // namespace game
