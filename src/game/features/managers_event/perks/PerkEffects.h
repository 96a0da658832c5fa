#pragma once

#include "game/features/managers_event/perks/PerkStaticModel.h"

namespace game {

class IPerksSystem;

/// The effects of the perks that act elsewhere than on a ride's points.
struct PerkEffects {
    /// The rarity that a manager counts as: that of the first perk held which forces one, or else their own.
    static std::string CurrentRarity(const IPerksSystem& perks, const std::string& ownRarity);

    /// What the perks held of one kind are worth together.
    static float TotalValue(const IPerksSystem& perks, ePerkControllerType type);
};

} // namespace game
