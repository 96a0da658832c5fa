#pragma once

#include "game/Game.h"

namespace game::modules {

/// How rare a manager is. The game's data uses these names.
enum class eGeneratorManagerRarity { COMMON, RARE, EPIC, LEGENDARY, EVENT };
ENUM_NAMES(eGeneratorManagerRarity, COMMON, RARE, EPIC, LEGENDARY, EVENT);

} // namespace game::modules
