/*
 * Looks up how far a generator may be levelled at its own island's evolution, with one default cap
 * for evolutions that the table does not cover.
 */
#include "game/park/generators/model/GeneratorMaxLevelService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/IslandModel.h"

namespace game {

int GeneratorMaxLevelService::GetGeneratorMaxLevel(const GeneratorModelBase& generator) const {
    const GeneratorStaticModelBase& record = *generator.StaticModel();
    const int evolution = generator.island->evolution;
    if (record.max_level_by_island.HasIndex(evolution)) {
        return record.max_level_by_island[evolution];
    }
    // A missing entry is reported but not fatal: the caller still gets a cap.
    Debug::LogErrorFormat("#GENERATOR# No max level found in generator {0} for evolution {1}, using default max level",
                          generator.id, evolution);
    return record.max_level;
}

} // namespace game
