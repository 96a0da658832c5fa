#pragma once

#include "game/Game.h"

namespace game::buildings {

/// Runs the user's buildings by the rules, and has the server confirm each step.
class BuildingSystem : public virtual Object {
public:
    /// In seconds; 0 or less when the construction can be finished.
    int CalculateBuildRemainingTime(const std::string& buildingId, int level);

    /// Answers an error code, `BuildingsNone` for success.
    int FinishBuild(const std::string& buildingId, bool spendResources);

    int GetPremiumForResource(const std::string& resourceName, int amount);
};

} // namespace game::buildings
