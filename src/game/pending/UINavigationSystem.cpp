/*
 * Registers the navigation system, whose setup, teardown and shop request do nothing, whatever the
 * section.
 */
#include "game/ui/hud/navigation/UINavigationSystem.h"

namespace game::ui {

void UINavigationSystem::Initialize() {}

void UINavigationSystem::Dispose() {}

REGISTER(UINavigationSystem);

void UINavigationSystem::HideAllMenusAndNavigateToShopMenu(eShopSection section) {}

} // namespace game::ui
