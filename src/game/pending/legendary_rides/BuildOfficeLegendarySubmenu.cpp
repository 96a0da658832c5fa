// Not built yet: the build office's page of token rides. It is empty.

#include "game/features/legendary_rides/ui/BuildOfficeLegendarySubmenu.h"

namespace game {

REGISTER(BuildOfficeLegendarySubmenu);

void BuildOfficeLegendarySubmenu::PlayAssignedFX(const std::string& slotId) {}

} // namespace game
