#pragma once

#include "game/base/buildings/rules/BuildingsController.h"
#include "game/base/data/characters/Character.h"

namespace game {

/// A building's production, raised by the workers in it. Each operation answers the units that it has added to the
/// building's store: 0 for an absent argument or a construction, and -1 for an unknown building or template.
class RoomOperations {
public:
    /// A place in a room may be vacant.
    using Workers = List<std::optional<Worker>>;
    using WorkerArray = Array<std::optional<Worker>>;

    // On top of the rules' `ProduceResources`.
    static int ProduceResources(const Ref<BuildingsController>& buildingsController, const OptionalText& building,
                                const std::optional<Workers>& workers);
    static int ProduceResourcesInternal(const Ref<BuildingsController>& buildingsController,
                                        const OptionalText& building, const std::optional<Workers>& workers);
    static int ProduceResourcesClient(const Ref<BuildingsController>& buildingsController, const OptionalText& building,
                                      const std::optional<WorkerArray>& workers);

    // On top of the rules' `ProduceCombinedResources`.
    static int ProduceResourcesCombined(const Ref<BuildingsController>& buildingsController,
                                        const OptionalText& building, const std::optional<Workers>& workers);
    static int ProduceResourcesCombinedInternal(const Ref<BuildingsController>& buildingsController,
                                                const OptionalText& building, const std::optional<Workers>& workers);
    static int ProduceResourcesCombinedClient(const Ref<BuildingsController>& buildingsController,
                                              const OptionalText& building, const std::optional<WorkerArray>& workers);
};

} // namespace game
