#pragma once

#include "game/Game.h"

namespace game {

/// The kinds of amounts that the game grants, spends and shows. Data, saves and replies name one by its static id.
enum class eResource {
    MONEY,
    GEMS,
    DISCOVERY_POINTS,
    GACHAPON_TICKETS,
    MINIGAMES_TICKETS,
    DUCK_TICKETS,
    PIRATE_TICKETS,
    DIG_TICKETS,
    PACHINKO_TICKETS,
    PLATINUM_POINTS,
    COLLECTIBLE_RECYCLE_POINTS,
    PRESTIGE_COINS,
};
ENUM_NAMES(eResource, MONEY, GEMS, DISCOVERY_POINTS, GACHAPON_TICKETS, MINIGAMES_TICKETS, DUCK_TICKETS, PIRATE_TICKETS,
           DIG_TICKETS, PACHINKO_TICKETS, PLATINUM_POINTS, COLLECTIBLE_RECYCLE_POINTS, PRESTIGE_COINS);

} // namespace game
