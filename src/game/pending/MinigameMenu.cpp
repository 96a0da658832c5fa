#include "game/minigames/menus/MinigameMenu.h"

namespace game::minigames {

void MinigameMenu::RefreshTickets() {}

} // namespace game::minigames
