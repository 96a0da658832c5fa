/*
 * Traces the arithmetic of layered stats through exact values. Modifiers are parsed from short
 * texts and applied to a layer, and a change in a lower layer makes the upper ones compute anew.
 * Subscriptions record the intermediate values, so the tests fix the order of the steps as well as
 * the end result.
 */
#include "game/base/frameworks/stats/StatLockerDecorator.h"
#include "game/base/frameworks/stats/StatsCollection.h"

namespace game {
namespace {

using enum EStatValueType;

Ref<StatModifier> Modifier(std::string_view text, EStatValueType layer = Modified, bool isPermanent = false) {
    return StatModifierFactory::Parse(text, StatType::HP, isPermanent, true, layer);
}

TEST(RpgStatTest, UpperLayersFollowTheLowerOnes) {
    const Ref<Stat> stat = New<Stat>(StatType::Parse(" hp "), 100);
    StatsCollection stats({stat});
    List<float> seen;
    stat->SubscribeOnValueChange().Subscribe(Unowned([&](float value) { seen.Add(value); }));

    const Ref<StatModifier> armour = Modifier("10", Equipped);
    stats.AddModifierList({armour, Modifier("*0.5"), Modifier("5", Modified, true), Modifier("no number")});
    stats.RemoveModifier(armour);
    stats.ClearModifiersOfStat(StatType::HP);
    // Subscribing yields 100 at once. Armour gives 110, half of that on top 165, and the permanent
    // 5 makes 170. Removing the armour recomputes 100 + 50 = 150, without the permanent 5, and
    // clearing returns to 100. The text without a number changes nothing.
    EXPECT_THAT(seen, testing::ElementsAre(100, 110, 165, 170, 150, 100));
    EXPECT_EQ(stats.GetStat(StatType::Parse("luck"))->GetCurrentValue(), 0);
}

TEST(RpgStatTest, ARoundedPercentageRoundsHalvesToEven) {
    // The percentage is rounded before it is added: half of 5 is 2.5, which rounds to 2 and gives
    // 7. Half of 3 is 1.5, rounds to 2 and gives 5.
    for (const auto& [base, expected] : {std::pair{5, 7}, {3, 5}, {1, 1}, {-3, -5}}) {
        Stat stat(StatType::HP, base);
        stat.AddModifier(Modifier("%50", Equipped));
        EXPECT_EQ(stat.GetCurrentValue(), expected);
    }
}

TEST(RpgStatTest, ReportsDecreasesUntilDisposed) {
    Stat stat(StatType::HP, 100);
    List<float> seen;
    const Ref<IDisposable> watch = stat.OnValueDecreased().Subscribe(Unowned([&](float value) { seen.Add(value); }));
    for (float value : {90, 95, 80}) {
        stat.SetModifiedValue(value);
    }
    watch->Dispose();
    stat.SetModifiedValue(1);
    // The rise to 95 is skipped, 80 is a decrease from 95, and 1 comes after the disposal.
    EXPECT_THAT(seen, testing::ElementsAre(90, 80));
}

TEST(RpgStatTest, ALinkFollowsItsSourceAtTheNextRecomputation) {
    Stat source(StatType::MAX_HP, 41);
    Stat target(StatType::HP, 100);
    target.AddLinker(New<RatioBasedLinker>(source, 0.5f, Modified));
    source.SetValue(EStatValueType::Character, 60);
    // Half of 41 counts as 20, and the source's new 60 is not seen until the recomputation, which
    // adds 30.
    EXPECT_EQ(target.GetCurrentValue(), 120);
    target.CalculateValue(Equipped);
    EXPECT_EQ(target.GetCurrentValue(), 130);
}

TEST(RpgStatTest, ALockerLandsOnItsLimitAndTakesThatBack) {
    Stat stat(StatType::HP, 100);
    stat.SetModifiedValue(80);
    MaxAndMinStatLockerDecorator locked(stat);
    for (const auto& [text, expected] : {std::pair{"*0.5", 100}, {"-95", 0}, {"5", 85}, {"%50", 130}}) {
        const Ref<StatModifier> modifier = Modifier(text);
        locked.AddModifier(modifier);
        EXPECT_EQ(locked.GetCurrentValue(), expected);
        // Deleting takes back the change that really happened. "-95" stops at 0 and so took 80;
        // giving back the full 95 would end at 95.
        locked.DeleteModifier(modifier);
        EXPECT_EQ(locked.GetCurrentValue(), 80);
    }
}

} // namespace
} // namespace game
