#pragma once

#include "game/base/frameworks/stats/IStat.h"

namespace game {

/// Keeps a stat inside limits: an adding or multiplying modifier that would overstep one is replaced by one that
/// lands exactly on it.
class StatLockerDecorator : public IStat {
public:
    explicit StatLockerDecorator(Ref<IStat> stat) : statBase(std::move(stat)) {}

    StatType Type() const override { return statBase->Type(); }
    float GetValue(EStatValueType layer) const override { return statBase->GetValue(layer); }

    void AddModifier(const Ref<StatModifier>& modifier) override;
    void DeleteModifier(const Ref<StatModifier>& modifier) override;
    void ClearModifiers() override { statBase->ClearModifiers(); }

    StatStream Where(StatStream::Filter predicate) override { return statBase->Where(std::move(predicate)); }
    StatStream SubscribeOnValueChange() override { return statBase->SubscribeOnValueChange(); }
    StatStream OnValueDecreased() override { return statBase->OnValueDecreased(); }

private:
    /// The nearest value that the limits allow.
    virtual float Limited(float value) const = 0;
    std::optional<float> ProjectedValue(const Ref<StatModifier>& modifier) const;

    Ref<IStat> statBase;
    Map<Ref<StatModifier>, List<Ref<StatModifier>>> modifiers; ///< What was added in the place of each.
};

/// Between 0 and the stat's base value.
class MaxAndMinStatLockerDecorator : public StatLockerDecorator {
public:
    using StatLockerDecorator::StatLockerDecorator;

private:
    float Limited(float value) const override {
        return value > GetBaseValue() ? GetBaseValue() : std::max(value, 0.0f);
    }
};

/// Up to the stat's base value.
class MaxStatLockerDecorator : public StatLockerDecorator {
public:
    using StatLockerDecorator::StatLockerDecorator;

private:
    float Limited(float value) const override { return std::min(value, GetBaseValue()); }
};

/// Down to a given value.
class MinStatLockerDecorator : public StatLockerDecorator {
public:
    MinStatLockerDecorator(Ref<IStat> stat, float minValue)
        : StatLockerDecorator(std::move(stat)), minValue(minValue) {}

private:
    float Limited(float value) const override { return std::max(value, minValue); }

    float minValue;
};

} // namespace game
