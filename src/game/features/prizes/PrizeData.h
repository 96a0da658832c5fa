#pragma once

#include "game/Game.h"

namespace game {

/// The kind of a prize. Its name is the key of the template that shows it.
enum class ePrizeType {
    UNKOWN,
    GACHA,
    MANAGER,
    RESOURCE,
    VEHICLE,
    BOOSTER,
    ITEM,
    PREMIUM_RESEARCH,
    TOKEN_ENTITY,
    SELECTABLE
};

ENUM_NAMES(ePrizeType, UNKOWN, GACHA, MANAGER, RESOURCE, VEHICLE, BOOSTER, ITEM, PREMIUM_RESEARCH, TOKEN_ENTITY,
           SELECTABLE);

/// A prize that the player has yet to win, whichever event lists it.
struct PrizeData {
    std::string Id;         ///< Of the reward.
    std::string InternalId; ///< Of the thing that it gives.
    ePrizeType Type = ePrizeType::UNKOWN;
    int Amount = 0;
    engine::Color Color; ///< Of its description.
};

} // namespace game
