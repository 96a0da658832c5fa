/*
 * Gathers the rides and entrances of an island and adds up their figures. The functions keep no
 * state and walk the zones at each call. RideCapacity() builds on RidesByArena() and always reads
 * the market's current island, while VisitorsAtEntrances() builds on BuiltEntrances() for the
 * island it is given.
 */
#include "game/park/ui/statistics/ParkFigures.h"

#include "engine/core/locale/Localization.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"

namespace game {

List<Ref<GeneratorModelBase>> ParkFigures::RidesByArena(const IslandModel& island) {
    List<Ref<GeneratorModelBase>> rides =
        island.zones.Values().Where([](const Ref<GeneratorModelBase>& zone) { return zone->IsAttractionRide(); });
    rides.SortBy([](const Ref<GeneratorModelBase>& ride) { return ride->Arena(); });
    return rides;
}

List<Ref<GeneratorModelCommon>> ParkFigures::BuiltEntrances(const IslandModel& island) {
    List<Ref<GeneratorModelCommon>> entrances;
    for (const Ref<GeneratorModelBase>& zone : island.zones.Values()) {
        // A zone of another model type gives null here and is skipped.
        const Ref<GeneratorModelCommon> common = zone.As<GeneratorModelCommon>();
        if (common && common->IsEntrance() && common->IsBuilt()) {
            entrances.Add(common);
        }
    }
    return entrances;
}

int ParkFigures::RideCapacity(const MarketSystem& market) {
    int capacity = 0;
    for (const Ref<GeneratorModelBase>& ride : RidesByArena(*market.CurrentIslandModel())) {
        const Ref<GeneratorControllerBase> controller = market.FindController(ride->id);
        // A ride without a controller or not yet built adds nothing: built rides of 10 and 15
        // beside an unbuilt one of 20 make 25.
        if (controller && ride->IsBuilt()) {
            capacity += controller->GetClientsCapacity();
        }
    }
    return capacity;
}

int ParkFigures::VisitorsAtEntrances(const IslandModel& island) {
    int visitors = 0;
    for (const Ref<GeneratorModelCommon>& entrance : BuiltEntrances(island)) {
        visitors += entrance->entranceQueue.Count();
    }
    return visitors;
}

std::string ParkFigures::PerMinute(const std::string& amount) {
    // The amount arrives already formatted, and the localized pattern decides where it stands.
    return Format(Localization::Get("CM_PER_MIN", "COMMON"), amount);
}

} // namespace game
