#pragma once

#include "game/base/kernel/utils/EnumBaseType.h"

namespace game {

/// The kinds of a character's stats.
struct StatType : EnumBaseTypeOf<StatType> {
    using EnumBaseTypeOf::EnumBaseTypeOf;

    static StatType GetDefaultValue() { return NONE; }

    static const StatType NONE, HP, MAX_HP;
};

inline const StatType StatType::NONE{"NONE"};
inline const StatType StatType::HP{"HP"};
inline const StatType StatType::MAX_HP{"MAX_HP"};

/// The layers of a stat from bottom to top: its own value, with equipment, and with passing effects.
enum class EStatValueType { Character, Equipped, Modified };

} // namespace game
