#pragma once

#include "game/Game.h"

namespace game {

/// How a goal counts its statistic.
enum class EQuestContext {
    NONE,
    GLOBAL, ///< As it stands, up and down.
    LOCAL,  ///< From zero, and on across its drops.
    QUEST,  ///< From where it stood when the quest came up, and on across its drops.
};
ENUM_NAMES(EQuestContext, NONE, GLOBAL, LOCAL, QUEST);

} // namespace game
