// Not built yet: the menu in which a minigame is played.

#include "game/minigames/menus/MinigameMenu.h"

namespace game::minigames {

void MinigameMenu::RefreshTickets() {}

} // namespace game::minigames
