/*
 * Holds what each level costs and gives for one rarity, behind a read-only interface that the
 * manager's model reads by level.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The prices and bonuses of the managers of one rarity. The tables start at level 1.
class IGeneratorManagerRarityStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual int MaxLevel() const = 0;
    // An entry is the price of reaching its level: going from 2 to 3 costs the third entry.
    virtual const Array<float>& FragmentsAmountToLevelUp() const = 0;
    virtual const Array<float>& DiscoveryPointsToLevelUp() const = 0;
    virtual const std::string& BonusId() const = 0;
    // Read at the level already reached, unlike the prices: a manager at level 2 gets the second
    // value.
    virtual const Array<float>& BonusValues() const = 0;
};

/// A row of "generatorManagersRarities".
class GeneratorManagerRarityStaticModel : public IGeneratorManagerRarityStaticModel {
public:
    static void Describe(Type<GeneratorManagerRarityStaticModel>& type);

    const std::string& Id() const override { return id; }
    int MaxLevel() const override { return max_level; }
    const Array<float>& FragmentsAmountToLevelUp() const override { return fragments_amount_to_level_up; }
    const Array<float>& DiscoveryPointsToLevelUp() const override { return discovery_points_to_level_up; }
    const std::string& BonusId() const override { return bonus_id; }
    const Array<float>& BonusValues() const override { return bonus_values; }

    std::string id;
    // A manager whose rarity has no record gets a row left at these defaults, with empty tables.
    int max_level = 0;
    Array<float> fragments_amount_to_level_up;
    Array<float> discovery_points_to_level_up;
    std::string bonus_id;
    Array<float> bonus_values;
};

} // namespace game
