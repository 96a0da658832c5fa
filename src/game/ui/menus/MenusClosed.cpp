#include "game/ui/menus/MenusClosed.h"

#include "game/ui/GalvoraUISystem.h"

namespace game {

Routine MenusClosed(Ref<GalvoraUISystem> uiSystem) {
    do {
        co_await EndOfFrame();
    } while (uiSystem->HasMenuVisible());
}

} // namespace game
