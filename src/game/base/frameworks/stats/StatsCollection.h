#pragma once

#include "game/base/frameworks/stats/Stat.h"

namespace game {

/// A character's stats, one of each kind. A modifier goes to the stat of its kind, if there is one.
class StatsCollection : public virtual Object {
public:
    /// Throws when two are of one kind.
    explicit StatsCollection(const List<Ref<IStat>>& initialStats = {});

    /// Each replaces a stat of the same kind.
    void AddStat(const Ref<IStat>& stat) { stats.Set(stat->Type(), stat); }
    void AddStats(const List<Ref<IStat>>& newStats);

    bool HasStat(const StatType& type) const { return stats.Contains(type); }

    /// The null stat when there is none.
    Ref<IStat> GetStat(const StatType& type) const { return stats.GetOr(type, Stat::NullStat()); }
    List<Ref<IStat>> All() const { return stats.Values(); }

    void AddModifier(const Ref<StatModifier>& modifier) { GetStat(modifier->type)->AddModifier(modifier); }
    void RemoveModifier(const Ref<StatModifier>& modifier) { GetStat(modifier->type)->DeleteModifier(modifier); }
    void AddModifierList(const List<Ref<StatModifier>>& modifiers);
    void RemoveModifierList(const List<Ref<StatModifier>>& modifiers);
    void ClearModifiersOfStat(const StatType& type) { GetStat(type)->ClearModifiers(); }

    void Clear() { stats.Clear(); }

private:
    Map<StatType, Ref<IStat>> stats;
};

} // namespace game
