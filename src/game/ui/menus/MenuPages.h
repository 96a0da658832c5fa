#pragma once

#include "game/Game.h"

// The pages on which a menu can be opened. They stand apart so that opening a menu does not need the menu's header.
namespace game {

enum class eShopSection {
    NONE = -1,
    NO_ADS,
    LIMITED_OFFERS,
    PERMANENT_UPGRADES,
    GACHA,
    PREMIUM_GENERATORS,
    BOOSTERS,
    TOKENS,
    DISCOVERY_POINTS,
    MINIGAMES_TICKETS,
    GACHAPON_TICKETS,
    RESOURCES_TEST_MANAGERS,
    TIME_WARP_MONEY_AUTO,
    MANAGERS,
    VIKING_RIDE,
    DRAFT_BOOSTERS,
    SEASON_PASS,
    EVENT_MANAGERS,
    ROTATING_EVENTS
};

ENUM_NAMES(eShopSection, NONE, NO_ADS, LIMITED_OFFERS, PERMANENT_UPGRADES, GACHA, PREMIUM_GENERATORS, BOOSTERS, TOKENS,
           DISCOVERY_POINTS, MINIGAMES_TICKETS, GACHAPON_TICKETS, RESOURCES_TEST_MANAGERS, TIME_WARP_MONEY_AUTO,
           MANAGERS, VIKING_RIDE, DRAFT_BOOSTERS, SEASON_PASS, EVENT_MANAGERS, ROTATING_EVENTS);

enum class eOfficeManagerTab { Buildings, Stats };

enum class eGeneratorManagersSubMenu { LIST, LEGENDARY, EVENT };

/// The pages of a rotating event's progress.
enum class eSubmenuType { REWARDS, TASKS };

enum class eRotatingEventHubSubMenu { PRIZES, QUESTS, RANK };

} // namespace game
