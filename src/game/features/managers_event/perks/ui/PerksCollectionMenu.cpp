/*
 * Lists the player's perks as cards and opens the info menu for the one that is selected. The menu
 * makes itself the pool's listener when it is initialized, and asks its service for the models
 * again at each showing.
 */
#include "game/features/managers_event/perks/ui/PerksCollectionMenu.h"

#include "engine/tween/Tween.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/features/managers_event/perks/ui/PerksCollectionMenuService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PerksCollectionMenu) {
    INJECT(_menuService);
    FIELDS(_emptyTab, _footerTab);
    PARTS(_cardsPool);
}

Sequence GalvoraUISystem::ShowPerksCollectionMenu() {
    return ShowMenu(GetMenu<PerksCollectionMenu>());
}

void PerksCollectionMenu::OnPerkSelected(const std::string& perkId) {
    UiSystem->ShowPerkInfoMenu(perkId);
}

void PerksCollectionMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _cardsPool->SetListener(this);
}

void PerksCollectionMenu::PreShow() {
    MarketMenu::PreShow();
    const List<Ref<IPerkCardWidgetModel>> perks = _menuService->PerkModels();
    _cardsPool->ShowWidgets(perks);
    // Exactly one of the two is active: _emptyTab without perks, _footerTab with one or more.
    _emptyTab->SetActive(perks.IsEmpty());
    _footerTab->SetActive(!perks.IsEmpty());
}

} // namespace game
