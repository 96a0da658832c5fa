/*
 * Holds the saved state of one island, with its money, counters and zones, as plain public fields.
 */
#pragma once

#include "game/server/saves/GeneratorSaveModel.h"

namespace game::park {
// A forward declaration is enough here, because the provider is only passed by reference.
class GalvoraGameStaticModelProvider;
}

namespace game::server {

/// One island in the save.
class IslandSaveModel : public virtual Object {
public:
    static Ref<IslandSaveModel> CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel,
                                                   const std::string& templateId);
    std::string id;
    int evolution = 0;
    int currentArena = 0;
    int lastTimeVisited = 0;
    double money = 0;
    double accumulatedMoney = 0;
    double recordMoney = 0;
    Map<std::string, Ref<GeneratorSaveModel>> zones;
    // Starts at 1 and not 0, so multiplying by it changes nothing at first.
    double evolutionMultiplier = 1;
    int shopsBuilded = 0;
    int customersServed = 0;
};

} // namespace game::server
