// Not built yet: some menus that the HUD leads to. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

void GalvoraUISystem::ShowWorldMapMenu(const std::string& focusEvolutionId) {}

void GalvoraUISystem::ShowMultiplierMenu() {}

void GalvoraUISystem::RefreshMarketingCampaignMenu() {}

void GalvoraUISystem::ShowGeneralManagerMenu() {}

void PopupsSystem::ShowRemoveTemporaryQuestPopup(const Ref<CurrentQuestModel>& model,
                                                 const Action<const std::string&>& onRemoveQuest) {}

} // namespace game::ui
