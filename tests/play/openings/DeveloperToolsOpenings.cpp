#include "game/features/developer_tools/ui/HacksMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/MenuOpenings.h"

namespace game {

// Past its gate, which an ordinary run keeps shut.
MENU_OPENING(HacksMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<HacksMenu>()); });

} // namespace game
