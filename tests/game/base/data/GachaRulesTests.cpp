/*
 * Checks how prizes are drawn from a gacha definition: which chest is picked, which prizes its
 * slots give and how large they are. Every test builds its rules through WithChests, which has
 * three fixed categories and one gacha, BOX. Chance is tamed by single-valued ranges, zero weights
 * or many repeated draws.
 */
#include "game/base/data/gacha/rules/GachaController.h"

#include <gmock/gmock.h>

namespace game::gacha_rules {
namespace {

using namespace engine;

// The argument is spliced into the array of BOX, so it may hold several chests separated by
// commas.
GachaController WithChests(const std::string& chests) {
    GachaController rules;
    rules.SetDefinition(R"({"categories": {"GEMS": [{"type": "RESOURCES", "json": "gems"}],
                                           "MONEY": [{"type": "RESOURCES", "json": "money"}],
                                           "CARDS": [{"type": "ITEMS", "json": "%a,b,c"}]},
                            "gachas": {"BOX": [)" +
                        chests + "]}}");
    return rules;
}

List<int> RollValues(const GachaController& rules) {
    return rules.Roll("BOX").value().Select([](const PrizeResult& prize) { return prize.value; });
}

TEST(GachaRules, EveryLaunchGivesTheSlotsWholeQuantity) {
    const GachaController rules = WithChests(R"({"weight": 1, "prizes": [
        {"category": "GEMS", "qty": 1, "force_qty": "3", "hightlight": true},
        {"category": "MONEY", "qty": 5, "force_qty": "9", "probability": 0}]})");
    // Repeating the launch shows that a slot is not used up. The slot with probability 0 gives
    // nothing despite its quantity of 5.
    for (int launch = 0; launch < 3; ++launch) {
        EXPECT_EQ(rules.Launch("BOX"),
                  R"([{"min":3,"max":3,"json":"gems","highlight":true,"value":3,"type":"RESOURCES"}])");
    }
    EXPECT_FALSE(rules.Launch("OTHER"));
}

TEST(GachaRules, ChestsArePickedByWeight) {
    const GachaController rules =
        WithChests(R"({"id": "never", "weight": 0}, {"id": "rare", "weight": 1}, {"id": "often", "weight": 9})");
    Map<std::string, int> picks;
    for (int draw = 0; draw < 2000; ++draw) {
        ++picks.GetOrAdd(rules.GetRandomChest("BOX")->id);
    }
    EXPECT_FALSE(picks.Contains("never"));
    // A weight of 1 in 10 gives about 200 of 2000 draws. The margin of 70 is over five standard
    // deviations, so chance failures are very rare.
    EXPECT_NEAR(picks.At("rare"), 200, 70);
    EXPECT_FALSE(WithChests(R"({"weight": 0})").Launch("BOX"));
}

TEST(GachaRules, PrizesRepeatOnlyWhenNothingElseIsLeft) {
    const GachaController rules = WithChests(R"({"weight": 1, "prizes": [
        {"category": "CARDS", "qty": 2, "force_qty": "2-5"}, {"category": "GEMS", "qty": 2, "force_qty": "1"}]})");
    for (int launch = 0; launch < 50; ++launch) {
        const List<PrizeResult> prizes = *rules.Roll("BOX");
        ASSERT_EQ(prizes.Count(), 4);
        // Slots give their prizes in order: two different cards out of three, then gems twice, as
        // that category has nothing else.
        EXPECT_NE(prizes[0].json, prizes[1].json);
        EXPECT_TRUE(prizes[0].value >= 2 && prizes[0].value <= 5);
        EXPECT_EQ(prizes[3].json, "gems");
    }
}

TEST(GachaRules, AForcedTotalStaysWithinTheSlotsBounds) {
    // A total of 10 splits into 5 and 5. For 12 both stop at their maximum of 5, and for 1 both
    // rise to their minimum of 2. Column 7 has no slot and changes nothing.
    for (const auto& [total, expected] : Map<int, int>{{10, 5}, {12, 5}, {1, 2}}) {
        const GachaController rules = WithChests(R"({"weight": 1, "force_total": )" + std::to_string(total) + R"(,
            "force_total_columns": [1, 2, 7], "prizes": [{"category": "GEMS", "qty": 1, "force_qty": "2-5"},
                                                         {"category": "MONEY", "qty": 1, "force_qty": "2-5"}]})");
        EXPECT_THAT(RollValues(rules), testing::ElementsAre(expected, expected)) << total;
    }
}

} // namespace
} // namespace game::gacha_rules
