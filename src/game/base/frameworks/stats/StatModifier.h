#pragma once

#include "game/base/frameworks/stats/StatType.h"

namespace game {

class Stat;

/// A change to one layer of a stat. A permanent one is applied once and not kept.
class StatModifier : public virtual Object {
public:
    /// The shared modifier that changes nothing.
    static Ref<StatModifier> NullModifier();

    StatModifier(StatType type, std::string id, float value, bool isPermanent, EStatValueType valueType);

    float GetValue() const { return value; }
    virtual void ApplyTo(Stat& stat) = 0;
    virtual void UnApplyFrom(Stat& stat) = 0;

    StatType type;
    float value;
    std::string ID;
    EStatValueType valueType;
    bool IsPermanent;

protected:
    void AddToLayer(Stat& stat, float amount) const;

    /// The value of the layer below this modifier's; the lowest layer is below itself.
    float PreviousLayerValue(const Stat& stat) const;
};

/// Adds its value.
class AddStatModifier : public StatModifier {
public:
    using StatModifier::StatModifier;

    void ApplyTo(Stat& stat) override { AddToLayer(stat, value); }
    void UnApplyFrom(Stat& stat) override { AddToLayer(stat, -value); }
};

/// Adds a multiple of the layer below, so several of them add up rather than compound.
class MultiplyStatModifier : public StatModifier {
public:
    using StatModifier::StatModifier;

    float GetDeltaValue(const Stat& stat) const { return PreviousLayerValue(stat) * value; }
    void ApplyTo(Stat& stat) override { AddToLayer(stat, GetDeltaValue(stat)); }
    void UnApplyFrom(Stat& stat) override { AddToLayer(stat, -GetDeltaValue(stat)); }
};

/// Adds a percentage of the layer below.
class PercentageStatModifier : public StatModifier {
public:
    using StatModifier::StatModifier;

    float GetDeltaValue(const Stat& stat) const { return PreviousLayerValue(stat) * percentageValue; }
    void ApplyTo(Stat& stat) override { AddToLayer(stat, GetDeltaValue(stat)); }
    void UnApplyFrom(Stat& stat) override { AddToLayer(stat, -GetDeltaValue(stat)); }

private:
    float percentageValue = value / 100;
};

/// Adds a percentage rounded to a whole number, and takes back exactly what it added.
class RoundedPercentageStatModifier : public PercentageStatModifier {
public:
    using PercentageStatModifier::PercentageStatModifier;

    void ApplyTo(Stat& stat) override;
    void UnApplyFrom(Stat& stat) override { AddToLayer(stat, -appliedValue); }

private:
    float appliedValue = 0;
};

/// Makes modifiers, also from the short texts of the game's data.
class StatModifierFactory {
public:
    using Layer = EStatValueType;

    static Ref<StatModifier> CreateAddModifier(StatType type, std::string id, float value, bool permanent, Layer layer);
    static Ref<StatModifier> CreateSubModifier(StatType type, std::string id, float value, bool permanent, Layer layer);
    static Ref<StatModifier> CreateMultModifier(StatType type, std::string id, float value, bool permanent,
                                                Layer layer);
    static Ref<StatModifier> CreateSubMultModifier(StatType type, std::string id, float value, bool permanent,
                                                   Layer layer);

    /// "-3" adds, "*2" multiplies, and "%10" is a percentage, always of the top layer. Else the null modifier.
    static Ref<StatModifier> Parse(std::string_view text, StatType type, bool permanent, bool isRounded, Layer layer);
};

} // namespace game
