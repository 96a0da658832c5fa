/*
 * Runs the given step only while no zone of the current island is under construction; otherwise it
 * opens the menu for completing those rides, and the caller must ask again.
 */
#include "game/features/evolution/ParkExpansionUseCases.h"

#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(ParkExpansionUseCases, ParkExpansionUseCases);

DESCRIBE(ParkExpansionUseCases) {
    INJECT(_constructions, _uiSystem);
}

void ParkExpansionUseCases::Expand(const Action<>& expand) {
    if (_constructions->GetCurrentIslandZonesInConstruction().IsEmpty()) {
        expand();
    } else {
        _uiSystem->ShowCompleteBuildingRidesMenu();
    }
}

} // namespace game
