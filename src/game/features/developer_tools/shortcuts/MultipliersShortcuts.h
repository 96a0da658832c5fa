#pragma once

#include "game/Game.h"

namespace game {

class IslandModel;
class MarketSystem;

/// What an island's bonuses multiply its production by, with two decimals, under the names that the balance sheets use:
/// "goal" leaves the evolution out, and "perm" the boosters and the video.
Map<std::string, std::string> GetSingleMultipliers(const IslandModel& island);

/// A developer's handle on the multipliers of the production.
class MultipliersShortcuts : public Component {
public:
    static void Describe(Type<MultipliersShortcuts>& type);

    /// Logs, for each multiplier, what the island would earn without it.
    void Test_DisableEverySingleProperty();

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
