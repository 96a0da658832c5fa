// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowShopMenu(int shopSection) {}

void GalvoraUISystem::ShowShopGachaSection() {}

void GalvoraUISystem::ShowShopDraftBoostersSection() {}

void GalvoraUISystem::ShowShopInappSection() {}

void GalvoraUISystem::ShowShopPermanentUpgradesSection() {}

// False for any section number, in keeping with the methods above, which open no section.
bool GalvoraUISystem::IsShopSectionAvailable(int shopSection) const {
    return false;
}

void GalvoraUISystem::RefreshShop() {}

void GalvoraUISystem::RefreshShopDrafts() {}

// Unlike the other methods here, this one does show something: a plain label popup. The price is
// not used, so the text is the same for any amount.
void PopupsSystem::ShowBuyTokensPopup(int tokenPrice) {
    ShowLabelPopup("UI_LABEL_POPUP_TITLE", "UI_POPUP_NOT_ENOUGH_GEMS");
}

} // namespace game
