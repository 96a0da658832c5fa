#pragma once

#include "game/Game.h"

namespace game {

/// Keeps the map of the park's walkways in step with its layout.
class PathFindingSystem : public virtual Object {
public:
    void Init();
    void Dispose();

    /// Scans the walkways anew before it returns.
    void Manage();
    void InvalidatePathFinding() { pathfindingInvalidated = true; }

    bool pathfindingInvalidated = false;
    int gridVersion = 0; ///< The scans since `Init`, whoever asked for them.

private:
    void OnRebuildEnds() { ++gridVersion; }
};

} // namespace game
