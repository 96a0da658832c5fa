#pragma once

#include "game/ui/core/menus/MenuPages.h"

namespace game::ui {

/// Leads the player to what a quest asks for.
class UINavigationSystem : public Component {
public:
    void Initialize();
    void Dispose();

    void HideAllMenusAndNavigateToShopMenu(eShopSection section);
};

} // namespace game::ui
