#pragma once

#include "game/Game.h"

namespace game {

/// A page of the developers' overlay.
class GameEditorMenu : public virtual Object {};

/// The page that shows and changes the user's resources.
class ResourcesDebugMenu : public GameEditorMenu {
public:
    static Ref<ResourcesDebugMenu> Instance();
};

/// The developers' overlay.
class GameEditor {
public:
    static void RegisterMenu(const Ref<GameEditorMenu>& menu);
};

} // namespace game
