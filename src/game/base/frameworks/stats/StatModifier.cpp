/*
 * Makes modifiers from values or short texts, and holds the arithmetic by which they change a
 * stat. They write one layer and recompute nothing; the Stat that applies them refreshes the
 * layers above.
 */
#include "game/base/frameworks/stats/StatModifier.h"

#include "engine/core/locale/Format.h"
#include "game/base/frameworks/stats/Stat.h"

namespace game {

namespace {

/// Changes nothing.
class NullModifier : public StatModifier {
public:
    NullModifier() : StatModifier(StatType::NONE, "null modifier", 0, false, EStatValueType::Modified) {}

    void ApplyTo(Stat& stat) override {}
    void UnApplyFrom(Stat& stat) override {}
};

} // namespace

Ref<StatModifier> StatModifier::NullModifier() {
    return PerRun<game::NullModifier>();
}

StatModifier::StatModifier(StatType type, std::string id, float value, bool isPermanent, EStatValueType valueType)
    : type(std::move(type)), value(value), ID(std::move(id)), valueType(valueType), IsPermanent(isPermanent) {}

void StatModifier::AddToLayer(Stat& stat, float amount) const {
    stat.InternalSetValue(valueType, stat.GetValue(valueType) + amount);
}

// Reading the layer below keeps multipliers independent of their order: with Equipped at 10, two
// Modified multipliers of 0.5 add 5 each and give 20. On Character, which reads itself, they
// compound: 10, 15, 22.5.
float StatModifier::PreviousLayerValue(const Stat& stat) const {
    return stat.GetValue(valueType == EStatValueType::Modified ? EStatValueType::Equipped : EStatValueType::Character);
}

void RoundedPercentageStatModifier::ApplyTo(Stat& stat) {
    // The amount is stored because the layer below may have changed by the time it is taken back.
    // 12 percent of 20 is 2.4, so 2 is added and later 2 is removed.
    appliedValue = Round(GetDeltaValue(stat));
    AddToLayer(stat, appliedValue);
}

Ref<StatModifier> StatModifierFactory::CreateAddModifier(StatType type, std::string id, float value, bool permanent,
                                                         Layer layer) {
    return New<AddStatModifier>(type, id, value, permanent, layer);
}

Ref<StatModifier> StatModifierFactory::CreateSubModifier(StatType type, std::string id, float value, bool permanent,
                                                         Layer layer) {
    // A subtraction is an adding modifier with its sign turned, so StatLockerDecorator recognises
    // it as one.
    return CreateAddModifier(type, id, -value, permanent, layer);
}

Ref<StatModifier> StatModifierFactory::CreateMultModifier(StatType type, std::string id, float value, bool permanent,
                                                          Layer layer) {
    return New<MultiplyStatModifier>(type, id, value, permanent, layer);
}

Ref<StatModifier> StatModifierFactory::CreateSubMultModifier(StatType type, std::string id, float value, bool permanent,
                                                             Layer layer) {
    // A value of 0.25 takes away a quarter of the layer below.
    return CreateMultModifier(type, id, -value, permanent, layer);
}

Ref<StatModifier> StatModifierFactory::Parse(std::string_view text, StatType type, bool permanent, bool isRounded,
                                             Layer layer) {
    const bool isPercentage = text.starts_with('%');
    const bool isMultiplier = text.starts_with('*');
    // The game's data is written one way, whatever the player's culture.
    const std::optional<float> value = TryParseNumber<float>(text.substr(isPercentage || isMultiplier ? 1 : 0));
    if (!value) {
        // The caller gets a modifier that can be applied without a check, not a null.
        return StatModifier::NullModifier();
    }
    // Rounding counts only for percentages; for other texts `isRounded` has no effect.
    if (isPercentage && isRounded) {
        return New<RoundedPercentageStatModifier>(type, "", *value, permanent, Layer::Modified);
    }
    if (isPercentage) {
        return New<PercentageStatModifier>(type, "", *value, permanent, Layer::Modified);
    }
    // A multiplier says how much is added, not what the result is: "*2" over a layer of 10 adds 20
    // and gives 30, and "*-0.5" halves it.
    return (isMultiplier ? CreateMultModifier : CreateAddModifier)(type, "", *value, permanent, layer);
}

} // namespace game
