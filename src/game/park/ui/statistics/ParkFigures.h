#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;
class GeneratorModelCommon;
class IslandModel;
class MarketSystem;

/// The lists and the counts that the office and the statistics share.
struct ParkFigures {
    /// Built or not.
    static List<Ref<GeneratorModelBase>> RidesByArena(const IslandModel& island);
    static List<Ref<GeneratorModelCommon>> BuiltEntrances(const IslandModel& island);

    /// The visitors that one run of every built ride takes.
    static int RideCapacity(const MarketSystem& market);
    static int VisitorsAtEntrances(const IslandModel& island);

    /// "12/min".
    static std::string PerMinute(const std::string& amount);
};

} // namespace game
