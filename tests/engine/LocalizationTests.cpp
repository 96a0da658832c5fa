/*
 * Checks how a text is found by key, table and language, and what is reported about faulty text
 * files. Each test first puts two small files of its own in place, so the expected reports can be
 * listed exactly.
 */
#include "engine/core/Content.h"
#include "engine/core/Log.h"
#include "engine/core/locale/Localization.h"

using namespace engine;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

void UseOnlyTexts(const std::string& first, const std::string& second) {
    // The other files are blanked because their entries could turn up in the audit.
    for (const std::string& file : Content::Files("texts", ".json")) {
        Content::Provide(file, "{}");
    }
    Content::Provide("texts/first.json", first);
    Content::Provide("texts/second.json", second);
}

TEST(Localization, FollowsTheLanguageAndFallsBackOnEnglish) {
    UseOnlyTexts(R"({"LEVEL": {"en": "Level {0}", "es": "Nivel {0}"}})",
                 R"({"$table": "COMMON", "LEVEL": {"en": "level"}})");
    int changes = 0;
    Localization::LanguageChanged().Add(Unowned([&] { ++changes; }));
    EXPECT_EQ(Localization::GetFormatted("LEVEL", 3), "Level 3");

    // No text here has Japanese, so the switch is refused and the listener is not called; the
    // count of 1 comes from Spanish.
    EXPECT_FALSE(Localization::SwitchLanguage(LanguageCode::JA));
    EXPECT_TRUE(Localization::SwitchLanguage(LanguageCode::ES));
    EXPECT_EQ(changes, 1);
    EXPECT_EQ(Localization::GetFormatted("LEVEL", 3), "Nivel 3");
    EXPECT_EQ(Localization::Get("LEVEL", "COMMON"), "level");
    EXPECT_THAT(Localization::Audit(), ElementsAre(HasSubstr("COMMON/LEVEL lacks ES")));
}

TEST(Localization, NamesItsMistakes) {
    UseOnlyTexts(R"({"OK": {"en": "OK"}})", "{\"OK\": {\"en\": \"Okay\"},\n\"NO\": \"No\"}");
    EXPECT_EQ(Localization::Get("MISSING"), "MISSING");
    // Asking twice for the same key must leave a single fault, as the exact list below shows.
    Localization::Get("MISSING");
    EXPECT_THAT(Faults::Take(), ElementsAre(HasSubstr("texts/second.json:2"), HasSubstr("UI/MISSING")));
    EXPECT_THAT(Localization::Audit(), ElementsAre(HasSubstr("another text at texts/first.json:1")));
}

} // namespace
