// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowSeasonPassMenu() {}

void GalvoraUISystem::ShowSeasonPassInfoMenu() {}

void GalvoraUISystem::ShowSeasonPassOffersMenu() {}

void GalvoraUISystem::ShowSeasonPassOfferMenu(const std::string& offerId) {}

void PopupsSystem::ShowRemoveTemporaryQuestPopup(const Ref<CurrentQuestModel>& model,
                                                 const Action<const std::string&>& onRemoveQuest) {}

} // namespace game
