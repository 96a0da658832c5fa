/*
 * Keeps a number equal to its base plus the deltas of its modifiers, and tells listeners when that
 * changes. A Stat is the first listener of its own modifier collection, so a change made there
 * comes back to the stat, which works out its total at once and passes the event on to its single
 * outside listener. Reading the total therefore costs no calculation. StatsController creates
 * stats on first request and keeps them by name.
 */
#include "game/park/statistics/StatsController.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game::stats {

StatModifiersSubController::StatModifiersSubController(IStat& stat, IStatModifiersEventsListener* firstListener)
    : _stat(stat) {
    if (firstListener) {
        AddListener(*firstListener);
    }
}

void StatModifiersSubController::AddModifier(const Ref<IStatModifier>& modifier, bool allowReplace) {
    if (!allowReplace && _modifiers.Contains(modifier->SourceId())) {
        Debug::LogError("#STATS# tried to add a modifier that already existed");
        return;
    }
    // Has to be read before Set, after which the source is present in both cases.
    const bool isUpdate = _modifiers.Contains(modifier->SourceId());
    _modifiers.Set(modifier->SourceId(), modifier);
    for (const auto& listener : LiveListeners()) {
        if (isUpdate) {
            listener->OnStatModifierUpdated(_stat, *modifier);
        } else {
            listener->OnStatModifierAdded(_stat, *modifier);
        }
    }
}

// An unknown source changes nothing and raises no event. The local reference keeps the modifier
// alive for the listeners once the map has let go of it.
void StatModifiersSubController::RemoveModifier(const std::string& sourceId) {
    const Ref<IStatModifier> modifier = _modifiers.GetOr(sourceId);
    if (!modifier) {
        return;
    }
    _modifiers.Remove(sourceId);
    // Listeners are told in reverse order of joining, so the stat, which joined first,
    // recalculates last. Those called before it still read the old total.
    for (auto listeners = LiveListeners(); !listeners.IsEmpty();) {
        listeners.TakeLast()->OnStatModifierRemoved(_stat, *modifier);
    }
}

// Returns a new list, so a listener that joins or leaves during a notification does not disturb
// the loop.
List<Weak<IStatModifiersEventsListener>> StatModifiersSubController::LiveListeners() const {
    return _listeners.Where([](const auto& listener) { return listener != nullptr; });
}

// Adds up in double and rounds to float once. With a base of 10, flat modifiers of 5 and -3 give a
// delta of 2 and a total of 12.
float StatModifiersSubController::CalculateTotalDelta() const {
    double total = 0;
    for (const auto& [sourceId, modifier] : _modifiers) {
        total += modifier->CalculateValueDelta(_stat);
    }
    return static_cast<float>(total);
}

float Stat::CalculateTotal(float base, const StatModifiersSubController& modifiers) {
    return base + modifiers.CalculateTotalDelta();
}

void Stat::SetBaseValue(float value) {
    _baseValue = value;
    OnBecomesDirty();
}

// Recalculates first, so the outside listener gets OnStatModified and then this event, and reads
// the new total in both.
void Stat::OnStatModifierAdded(IStat& stat, IStatModifier& modifier) {
    OnBecomesDirty();
    if (_listener) {
        _listener->OnStatModifierAdded(stat, modifier);
    }
}

void Stat::OnStatModifierRemoved(IStat& stat, IStatModifier& modifier) {
    OnBecomesDirty();
    if (_listener) {
        _listener->OnStatModifierRemoved(stat, modifier);
    }
}

void Stat::OnStatModifierUpdated(IStat& stat, IStatModifier& modifier) {
    OnBecomesDirty();
    if (_listener) {
        _listener->OnStatModifierUpdated(stat, modifier);
    }
}

void Stat::OnBecomesDirty() {
    _totalValue = CalculateTotal(_baseValue, _modifiers);
    if (_listener) {
        _listener->OnStatModified(*this);
    }
}

IStat& StatsController::GetStat(const std::string& name) {
    // The reference points at the slot in the map, so filling it below stores the stat, and later
    // calls with that name return the same one.
    Ref<IStat>& stat = _statsByType.GetOrAdd(name);
    if (!stat) {
        stat = New<Stat>();
    }
    return *stat;
}

} // namespace game::stats
