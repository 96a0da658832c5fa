#include "game/park/visitors/walking/PathFindingSystem.h"

#include "engine/navigation/Navigation.h"

namespace game {

void PathFindingSystem::Init() {
    gridVersion = 0;

    // The park is initialised again at every evolution, and a scan must still count once.
    Dispose();
    Navigation::ScanFinished().Add({this, &PathFindingSystem::OnRebuildEnds});
}

void PathFindingSystem::Dispose() {
    Navigation::ScanFinished().RemoveAllOf(this);
}

void PathFindingSystem::Manage() {
    Navigation::Rescan();
    pathfindingInvalidated = false;
}

} // namespace game
