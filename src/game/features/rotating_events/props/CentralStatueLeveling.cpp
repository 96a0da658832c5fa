/*
 * Picks the statue's mesh for a progress percentage.
 */
#include "game/features/rotating_events/props/CentralStatueLeveling.h"

#include "engine/render/Mesh.h"
#include "engine/render/MeshRenderer.h"
#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

DESCRIBE(CentralStatueLeveling) {
    FIELDS(_meshFilter, _visualMeshes, _leveling);
}

void CentralStatueLeveling::UpdateMesh(double percentage) {
    // Searches from the top for the highest threshold reached, so _leveling must ascend. With 0,
    // 30, 70 and a percentage of 50, level 1 is chosen.
    int level = _leveling.Count() - 1;
    while (level > 0 && _leveling[level] > percentage) {
        --level;
    }
    _meshFilter->SetMesh(ArrayUtils::SafeGet(_visualMeshes, level));
}

} // namespace game
