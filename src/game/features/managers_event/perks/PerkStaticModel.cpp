/*
 * Presents one record of the perk table as an IPerkStaticModel, passing plain fields through and
 * turning the two text fields for rule and number format into enums.
 */
#include "game/features/managers_event/perks/PerkStaticModel.h"

#include "game/features/managers_event/perks/PerkGameStaticModel.h"

namespace game {

// The getters read the record without a check, so it must not be null.
PerkStaticModel::PerkStaticModel(Ref<PerkGameStaticModel> record) : _record(std::move(record)) {}

std::string PerkStaticModel::Id() const {
    return _record->id;
}

ePerkControllerType PerkStaticModel::ControllerType() const {
    return ParseEnum<ePerkControllerType>(_record->controller_type).value_or(ePerkControllerType::DEFAULT);
}

int PerkStaticModel::Tier() const {
    return _record->tier;
}

std::string PerkStaticModel::Rarity() const {
    return _record->rarity;
}

std::string PerkStaticModel::Affinity() const {
    return _record->affinity;
}

float PerkStaticModel::Value() const {
    return _record->value;
}

int PerkStaticModel::MaxAmount() const {
    return _record->max_amount;
}

List<std::string> PerkStaticModel::Blockers() const {
    return _record->blockers;
}

std::string PerkStaticModel::Icon() const {
    return _record->icon;
}

ePerkNumberFormat PerkStaticModel::NumberFormat() const {
    // Text that names no known format falls back to NORMAL, so a bad cell changes the look of the
    // card and stops nothing.
    return ParseEnum<ePerkNumberFormat>(_record->number_format).value_or(ePerkNumberFormat::NORMAL);
}

} // namespace game
