#pragma once

// How the rules read a template's arrays: as one row for a construction, and one for a building that stands.

#include "game/base/buildings/rules/BuildingStaticModel.h"
#include "game/base/buildings/rules/ResourcesWarehouse.h"

namespace game {

/// The index of a level in an array; a level beyond either end gives that end.
template <class T>
int BoundedIndex(int level, const List<T>& entries) {
    return std::max(0, std::min(level, entries.Count() - 1));
}

/// What it takes to reach a level, and what that earns. All is zero for a level that the template lacks.
struct Construction {
    Construction(const BuildingStaticModel& staticModel, int level);

    List<ResourceQuantity> costs; ///< Always two; either may be "none".
    int duration = 0;             ///< In seconds.
    int experience = 0;
};

/// What a building produces and holds at a level. A level beyond either end reads that end.
struct Output {
    Output(const BuildingStaticModel& staticModel, int level);

    std::string resource;
    int rate = 0; ///< Units an hour; 0 in a building that only stores.
    int storage = 0;
    int boostCost = 0;
};

} // namespace game
