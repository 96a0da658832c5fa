#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

namespace {

/// Explains how the multipliers add up.
class DraftBoosterMultiplierInfoPopup : public PopupMenu {};

REGISTER(DraftBoosterMultiplierInfoPopup);

} // namespace

void PopupsSystem::ShowDraftBoosterMultiplierInfoPopup() {
    ShowPopup(_uiSystem->GetMenu<DraftBoosterMultiplierInfoPopup>());
}

} // namespace game
