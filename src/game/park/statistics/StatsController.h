#pragma once

#include "game/Game.h"

namespace game::stats {

class StatModifiersSubController;

/// A number that is the sum of a base and of what several sources add to it.
class IStat : public virtual Object {
public:
    virtual float BaseValue() const = 0;
    virtual void SetBaseValue(float value) = 0;
    virtual float TotalValue() const = 0;
    virtual StatModifiersSubController& Modifiers() = 0;
};

/// What one source adds to a stat.
class IStatModifier : public virtual Object {
public:
    virtual const std::string& SourceId() const = 0;
    virtual float CalculateValueDelta(const IStat& stat) const = 0;
    virtual float CalculateValueDeltaWithBase(float base) const = 0;
};

/// Hears modifiers come and go.
class IStatModifiersEventsListener : public virtual Object {
public:
    virtual void OnStatModifierAdded(IStat& stat, IStatModifier& modifier) = 0;
    virtual void OnStatModifierRemoved(IStat& stat, IStatModifier& modifier) = 0;
    virtual void OnStatModifierUpdated(IStat& stat, IStatModifier& modifier) = 0;
};

/// Also hears whenever the total has been worked out anew.
class IStatEventsListener : public IStatModifiersEventsListener {
public:
    virtual void OnStatModified(IStat& stat) = 0;
};

/// Adds the same amount whatever the base is.
class StatFlatModifier : public IStatModifier {
public:
    StatFlatModifier(std::string sourceId, float value) : _sourceId(std::move(sourceId)), _value(value) {}

    const std::string& SourceId() const override { return _sourceId; }
    float CalculateValueDelta(const IStat& stat) const override { return _value; }
    float CalculateValueDeltaWithBase(float base) const override { return _value; }

    /// "+5", "0" or "-3".
    std::string ToString() const { return (_value > 0 ? "+" : "") + ToText(_value); }

private:
    std::string _sourceId;
    float _value;
};

/// The modifiers of one stat, at most one for each source.
class StatModifiersSubController {
public:
    explicit StatModifiersSubController(IStat& stat, IStatModifiersEventsListener* firstListener = nullptr);

    void AddListener(IStatModifiersEventsListener& listener) { _listeners.Add(listener); }
    void RemoveListener(IStatModifiersEventsListener& listener) { _listeners.Remove(&listener); }

    /// Refused when its source has a modifier already.
    void AddModifier(const Ref<IStatModifier>& modifier) { AddModifier(modifier, false); }
    void AddOrReplaceModifier(const Ref<IStatModifier>& modifier) { AddModifier(modifier, true); }
    void RemoveModifier(const std::string& sourceId);

    IStat& Stat() const { return _stat; }
    List<Ref<IStatModifier>> Modifiers() const { return _modifiers.Values(); }
    float CalculateTotalDelta() const;

private:
    void AddModifier(const Ref<IStatModifier>& modifier, bool allowReplace);
    List<Weak<IStatModifiersEventsListener>> LiveListeners() const;

    IStat& _stat;
    Map<std::string, Ref<IStatModifier>> _modifiers;
    List<Weak<IStatModifiersEventsListener>> _listeners;
};

/// A stat that keeps its total up to date.
class Stat : public IStat, public IStatModifiersEventsListener {
public:
    static float CalculateTotal(float base, const StatModifiersSubController& modifiers);

    float BaseValue() const override { return _baseValue; }
    void SetBaseValue(float value) override;
    float TotalValue() const override { return _totalValue; }
    StatModifiersSubController& Modifiers() override { return _modifiers; }
    void SetListener(const Weak<IStatEventsListener>& listener) { _listener = listener; }

    void OnStatModifierAdded(IStat& stat, IStatModifier& modifier) override;
    void OnStatModifierRemoved(IStat& stat, IStatModifier& modifier) override;
    void OnStatModifierUpdated(IStat& stat, IStatModifier& modifier) override;

private:
    void OnBecomesDirty();

    float _baseValue = 0;
    float _totalValue = 0;
    Weak<IStatEventsListener> _listener;
    StatModifiersSubController _modifiers{*this, this};
};

/// The stats of one owner, by name.
class StatsController {
public:
    /// A name that is new gets a stat of 0.
    IStat& GetStat(const std::string& name);

private:
    Map<std::string, Ref<IStat>> _statsByType;
};

} // namespace game::stats
