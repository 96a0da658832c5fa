/*
 * Fills a character's set of stats and hands batches of modifiers on, one at a time and in list
 * order.
 */
#include "game/base/frameworks/stats/StatsCollection.h"

namespace game {

StatsCollection::StatsCollection(const List<Ref<IStat>>& initialStats) {
    for (const Ref<IStat>& stat : initialStats) {
        // `Add` refuses a second stat of one kind, where the `Set` behind `AddStat` would replace
        // the first.
        stats.Add(stat->Type(), stat);
    }
}

void StatsCollection::AddStats(const List<Ref<IStat>>& newStats) {
    for (const Ref<IStat>& stat : newStats) {
        AddStat(stat);
    }
}

void StatsCollection::AddModifierList(const List<Ref<StatModifier>>& modifiers) {
    for (const Ref<StatModifier>& modifier : modifiers) {
        AddModifier(modifier);
    }
}

void StatsCollection::RemoveModifierList(const List<Ref<StatModifier>>& modifiers) {
    for (const Ref<StatModifier>& modifier : modifiers) {
        RemoveModifier(modifier);
    }
}

} // namespace game
