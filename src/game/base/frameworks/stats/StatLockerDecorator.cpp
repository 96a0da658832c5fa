/*
 * Works out where an adding or multiplying modifier would bring the top layer, and passes it on
 * unchanged if the limits allow that value. Otherwise a substitute is added and remembered under
 * the original, so that deleting the original removes what was really added.
 */
#include "game/base/frameworks/stats/StatLockerDecorator.h"

namespace game {

void StatLockerDecorator::AddModifier(const Ref<StatModifier>& modifier) {
    const std::optional<float> projected = ProjectedValue(modifier);
    if (!projected || Limited(*projected) == *projected) {
        statBase->AddModifier(modifier);
        return;
    }
    // With a current value of 8 and an upper limit of 10, adding 5 projects 13, so the substitute
    // adds 2.
    const Ref<StatModifier> substitute =
        StatModifierFactory::CreateAddModifier(modifier->type, modifier->ID, Limited(*projected) - GetCurrentValue(),
                                               modifier->IsPermanent, EStatValueType::Modified);
    modifiers.GetOrAdd(modifier).Add(substitute);
    statBase->AddModifier(substitute);
}

void StatLockerDecorator::DeleteModifier(const Ref<StatModifier>& modifier) {
    // A modifier without substitutes stands for itself.
    for (const Ref<StatModifier>& added : modifiers.GetOr(modifier, {modifier})) {
        statBase->DeleteModifier(added);
    }
    modifiers.Remove(modifier);
}

std::optional<float> StatLockerDecorator::ProjectedValue(const Ref<StatModifier>& modifier) const {
    const float current = GetCurrentValue();
    if (modifier.As<AddStatModifier>()) {
        return current + modifier->value;
    }
    if (modifier.As<MultiplyStatModifier>()) {
        return current + current * modifier->value;
    }
    // Other kinds are passed on unchecked.
    return std::nullopt;
}

} // namespace game
