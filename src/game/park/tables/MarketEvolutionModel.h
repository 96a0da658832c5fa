#pragma once

#include "game/Game.h"

namespace game {

/// One stage of an island: what it costs, what it looks like and what it brings.
class MarketEvolutionModel : public virtual Object {
public:
    static void Describe(Type<MarketEvolutionModel>& type);

    std::string id;
    std::string islandId;
    int evolutionIndex = 0;

    // Its price, the statistics that open it, and where the player is sent for each.
    Array<double> price;
    Array<std::string> price_type;
    List<std::string> unlock_parameters;
    List<float> unlock_goals;
    List<std::string> navigation_type;
    List<std::string> navigation_id;

    double multiplier = 0;      ///< Of the income, on top of those of the stages before it.
    float cost_multiplier = 0;  ///< Of the prices while this is the current stage.
    double evolution_money = 0; ///< Added to the island's starting money when it restarts at this stage.
    List<std::string> newGenerator;
    int tokenSlots = 0;
    Array<std::string> generatorsMaxLevelId;
    Array<int> generatorsMaxLevel;

    std::string scene;    ///< The decorations.
    int variantIndex = 0; ///< Selects the island's visual.
    std::string icon;
    std::string smallIcon;

    float minTimeInterstitial = 0;
    float extraTimeInterstitial = 0;
    Array<float> target_multiplier;
    bool target_multiplier_enabled = false;

    // The level from which each manager empties the vault of its ride.
    Array<std::string> autoCollectManagerIds;
    Array<int> autoCollectManagerLevels;
};

} // namespace game
