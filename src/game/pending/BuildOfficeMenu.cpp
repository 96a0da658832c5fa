/*
 * Playing the effect does nothing, whichever slot is named.
 */
#include "game/ui/facilities/build_office/BuildOfficeMenu.h"

namespace game::ui {

void BuildOfficeMenu::PlayAssignedLegendaryRideFX(const std::string& slotId) {}

} // namespace game::ui
