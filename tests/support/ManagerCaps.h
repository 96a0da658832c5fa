#pragma once

#include "drive/library/ParkProbe.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"

namespace support {

/// Promotes the ride's manager, free of charge, until the ride may have that level.
inline void LiftManagersCap(const game::GeneratorModelBase& ride, int level) {
    const auto manager = drive::ParkProbe::Service<game::IGeneratorManagersSystem>()->Find(
        ride.StaticModel()->generator_manager_associated);
    while (manager && ride.LevelLockedByManager() < level && manager->Model()->CanLevelUp()) {
        manager->LevelUp();
    }
}

} // namespace support
