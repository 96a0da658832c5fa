#pragma once

#include "game/Game.h"

namespace game {

/// The kinds of an event's rewards. The tables name them in any case.
enum class RotatingEventRewardType {
    None,
    Gacha,
    Gems,
    PremiumResearch,
    Item,
    TOKEN_ENTITY,
    RESOURCES,
    PERK,
    SELECTABLE,
    GENERATOR_MANAGER,
};
ENUM_NAMES(RotatingEventRewardType, None, Gacha, Gems, PremiumResearch, Item, TOKEN_ENTITY, RESOURCES, PERK, SELECTABLE,
           GENERATOR_MANAGER);

/// `None` for a name that is no kind's.
inline RotatingEventRewardType ToRewardType(const std::string& name) {
    return ParseEnum<RotatingEventRewardType>(name, Case::Blind).value_or(RotatingEventRewardType::None);
}

} // namespace game
