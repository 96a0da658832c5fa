// Not built yet: the menu in which a minigame is played.

#include "game/features/minigames/ui/MinigameMenu.h"

namespace game {

void MinigameMenu::RefreshTickets() {}

} // namespace game
