#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "support/MenuOpenings.h"
#include "support/PlayTest.h"

#include <regex>

namespace game {
namespace {

using support::MenuOpening;

constexpr double SettleSeconds = 1.5;

class EveryMenuTest : public support::PlayTest, public testing::WithParamInterface<LanguageCode> {
protected:
    void Examine(const MenuOpening& opening) {
        SCOPED_TRACE(opening.name);
        GalvoraUISystem& ui = *Service<GalvoraUISystem>();
        ui.HideAllMenusInstantly();
        player->Wait(0.1);

        Guarded(opening.name, [&] { opening.open(ui); });
        player->Wait(SettleSeconds);

        EXPECT_THAT(Faults::Take(), testing::IsEmpty());
        ASSERT_TRUE(ui.CurrentMenu());
        ExpectReadableTexts(ui.CurrentMenu()->GetNode());
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Shot(fmt::format("{}/{}.{}.png", folder, opening.name, ToLower(EnumName(GetParam()))));
        }
    }

    static void ExpectReadableTexts(const Node& menu) {
        static const std::regex keyOrUnfilledPlace(R"([A-Z]{2,}_[A-Z0-9_]+|\{\d)");
        for (const Ref<Label>& label : menu.GetComponentsInChildren<Label>()) {
            const std::string text = label->PlainText();
            EXPECT_FALSE(std::regex_search(text, keyOrUnfilledPlace)) << label->GetNode().Path() << ": " << text;
            EXPECT_FALSE(label->IsClipped()) << label->GetNode().Path() << ": " << text;
        }
    }
};

TEST_P(EveryMenuTest, OpensWithoutAFaultARawKeyOrAClippedText) {
    Launch();
    Localization::SwitchLanguage(GetParam());
    player->Wait(SettleSeconds);

    // GALVORA_MENUS narrows it to the openings whose names hold that text.
    const char* only = std::getenv("GALVORA_MENUS");
    for (const MenuOpening& opening : MenuOpening::All()) {
        if (!only || Contains(opening.name, only)) {
            Examine(opening);
        }
    }
}

INSTANTIATE_TEST_SUITE_P(Languages, EveryMenuTest, testing::Values(LanguageCode::EN, LanguageCode::ES),
                         [](const auto& info) { return std::string(EnumName(info.param)); });

} // namespace
} // namespace game
