/*
 * Registers the plain menu view type, which declares no Describe of its own.
 */
#include "game/features/minigames/pachinko/ui/PachinkoMenuController.h"

namespace game {

REGISTER(PachinkoMenuView);

} // namespace game
