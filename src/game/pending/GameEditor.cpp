// Not built yet: the developers' overlay. It keeps no menus.

#include "game/frameworks/overlay/GameEditor.h"

namespace game::frameworks {

Ref<ResourcesDebugMenu> ResourcesDebugMenu::Instance() {
    return nullptr;
}

void GameEditor::RegisterMenu(const Ref<GameEditorMenu>& menu) {}

} // namespace game::frameworks
