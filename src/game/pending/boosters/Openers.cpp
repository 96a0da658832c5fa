// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowMultiplierMenu() {}

void PopupsSystem::ShowBuyDraftBoosterPopup(const Ref<UIDraftBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyGalvoraBoosterPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyGalvoraBoosterConfirmationPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyTimeWarpPopup(const Ref<UITimeWarpModel>& timeWarpModel) {}

void PopupsSystem::ShowDraftBoosterMultiplierInfoPopup() {}

} // namespace game
