#pragma once

#include "game/base/frameworks/stats/StatModifier.h"

namespace game {

/// The values of a stat that pass a filter, starting with the present one. A default stream is empty.
class StatStream {
public:
    using Filter = std::function<bool(float)>;

    StatStream() = default;
    StatStream(Stat& source, Filter filter);

    /// The observer hears values until the answer is disposed, or until it is gone itself.
    Ref<IDisposable> Subscribe(const Action<float>& observer) const;

private:
    Weak<Stat> _source;
    Filter _filter;
};

/// A number of a character, in three layers that modifiers change.
class IStat : public virtual Object {
public:
    virtual StatType Type() const = 0;
    virtual float GetValue(EStatValueType layer) const = 0;
    virtual float GetBaseValue() const { return GetValue(EStatValueType::Equipped); }
    virtual float GetCurrentValue() const { return GetValue(EStatValueType::Modified); }

    virtual void AddModifier(const Ref<StatModifier>& modifier) = 0;
    virtual void DeleteModifier(const Ref<StatModifier>& modifier) = 0;
    virtual void ClearModifiers() = 0;

    // Streams of the top layer.
    virtual StatStream Where(StatStream::Filter predicate) = 0;
    virtual StatStream SubscribeOnValueChange() = 0;
    virtual StatStream OnValueDecreased() = 0;
};

} // namespace game
