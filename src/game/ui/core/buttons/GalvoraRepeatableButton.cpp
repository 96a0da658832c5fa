/*
 * Registers `GalvoraRepeatableButton` with the engine's type system and adds no behaviour.
 */
#include "game/ui/core/buttons/GalvoraRepeatableButton.h"

namespace game::ui {

REGISTER(GalvoraRepeatableButton);

} // namespace game::ui
