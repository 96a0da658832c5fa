// Not built yet: the developers' overlay. It keeps no menus.

#include "game/base/frameworks/overlay/GameEditor.h"

namespace game {

Ref<ResourcesDebugMenu> ResourcesDebugMenu::Instance() {
    return nullptr;
}

void GameEditor::RegisterMenu(const Ref<GameEditorMenu>& menu) {}

} // namespace game
