/*
 * Lets a building produce by the rules, then adds the share of the workers in its room. The public
 * operations all end in `ProduceWithWorkers`, and differ in the rule that it runs and in the form
 * in which they take the workers. Nothing is kept here between calls: the result goes into the
 * building's record, which belongs to the rules.
 */
#include "game/base/buildings/rooms/RoomOperations.h"

namespace game {

namespace {

using Production = int (BuildingsController::*)(const std::string& id);

// The factors add up and do not multiply: 0.25 and 0.5 give 0.75. A vacant place counts as 0, so
// an empty room earns no bonus.
double BoostFactorOf(const RoomOperations::Workers& workers) {
    double sum = 0.0;
    for (const std::optional<Worker>& worker : workers) {
        sum += worker ? worker->production_boost_factor : 0.0;
    }
    return sum;
}

// Runs the rule first and takes the workers' bonus from what it produced. With 40 units stored, 30
// produced and factors that sum to 0.75, the bonus is 22.5 rounded down to 22; the store goes from
// 70 to 92 and the answer is 52. Were the storage 80, the store would stop there and the answer
// would be 40.
int ProduceWithWorkers(Production produce, const Ref<BuildingsController>& rules, const OptionalText& building,
                       const std::optional<RoomOperations::Workers>& workers) {
    if (!rules || !building || !workers) {
        return 0;
    }
    const Ref<BuildingDynamicModel> data = rules->GetData(*building);
    if (!data) {
        return -1;
    }
    if (data->bIsBuilding == 1 || data->level <= BuildingsController::Unbuilt) {
        return 0;
    }

    // Read before the rule runs, since the rule changes this same record and the answer is the
    // difference.
    const int before = data->storedResources;
    const int produced = std::invoke(produce, *rules, *building);
    const Ref<BuildingStaticModel> staticModel = rules->GetTemplate(data->templateId);
    if (!staticModel) {
        return -1;
    }
    // An overfull building reports a negative production, of which the workers take no share.
    const int bonus = FloorToInt(BoostFactorOf(*workers) * std::max(produced, 0));
    data->storedResources = std::min(Output(*staticModel, data->level).storage, data->storedResources + bonus);
    return data->storedResources - before;
}

} // namespace

int RoomOperations::ProduceResources(const Ref<BuildingsController>& buildingsController, const OptionalText& building,
                                     const std::optional<Workers>& workers) {
    return ProduceResourcesInternal(buildingsController, building, workers);
}

int RoomOperations::ProduceResourcesInternal(const Ref<BuildingsController>& buildingsController,
                                             const OptionalText& building, const std::optional<Workers>& workers) {
    return ProduceWithWorkers(&BuildingsController::ProduceResources, buildingsController, building, workers);
}

// An absent array stays absent when it is converted to the list, and so still answers 0.
int RoomOperations::ProduceResourcesClient(const Ref<BuildingsController>& buildingsController,
                                           const OptionalText& building, const std::optional<WorkerArray>& workers) {
    return ProduceResourcesInternal(buildingsController, building, workers);
}

int RoomOperations::ProduceResourcesCombined(const Ref<BuildingsController>& buildingsController,
                                             const OptionalText& building, const std::optional<Workers>& workers) {
    return ProduceResourcesCombinedInternal(buildingsController, building, workers);
}

int RoomOperations::ProduceResourcesCombinedInternal(const Ref<BuildingsController>& buildingsController,
                                                     const OptionalText& building,
                                                     const std::optional<Workers>& workers) {
    return ProduceWithWorkers(&BuildingsController::ProduceCombinedResources, buildingsController, building, workers);
}

int RoomOperations::ProduceResourcesCombinedClient(const Ref<BuildingsController>& buildingsController,
                                                   const OptionalText& building,
                                                   const std::optional<WorkerArray>& workers) {
    return ProduceResourcesCombinedInternal(buildingsController, building, workers);
}

} // namespace game
