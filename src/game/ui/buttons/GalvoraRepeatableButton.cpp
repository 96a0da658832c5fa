/*
 * Registers the repeating button, whose behaviour is all inherited from its template base.
 */
#include "game/ui/buttons/GalvoraRepeatableButton.h"

namespace game {

REGISTER(GalvoraRepeatableButton);

} // namespace game
