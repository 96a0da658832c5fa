/*
 * Opens the close-up of one perk: the id goes to the menu service, and the card model that comes
 * back is shown in the menu's single card.
 */
#include "game/features/managers_event/perks/ui/PerkInfoMenu.h"

#include "engine/tween/Tween.h"
#include "game/features/managers_event/perks/ui/PerkCardWidget.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/features/managers_event/perks/ui/PerkInfoMenuService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PerkInfoMenu) {
    INJECT(_menuService);
    PARTS(_cardWidget);
}

Sequence GalvoraUISystem::ShowPerkInfoMenu(const std::string& perkId) {
    PerkInfoMenu& menu = GetMenu<PerkInfoMenu>();
    // The card is filled before the menu is shown, so it does not appear with an earlier call's
    // perk.
    menu.SetData(perkId);
    return ShowMenu(menu);
}

void PerkInfoMenu::SetData(const std::string& perkId) {
    ShowModel(*_cardWidget, _menuService->GetPerkModel(perkId));
}

} // namespace game
