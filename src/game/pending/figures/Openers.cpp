// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

// Accepts requests for the figures and research menus and drops them along with their arguments.
void GalvoraUISystem::ShowFiguresPurchaseMenu() {}

// onPurchased is called with neither true nor false, so a caller can't count on it to resume its
// own flow.
void GalvoraUISystem::ShowPremiumResearchConfirmationMenu(const std::string& premiumResearchId, int tokensAmount,
                                                          const Action<bool>& onPurchased) {}

void GalvoraUISystem::ShowPremiumResearchesMenu() {}

void GalvoraUISystem::ShowGachaInfoPopup(const Ref<GachaSpinStaticModel>& gachaSpin) {}

void PopupsSystem::ShowBuyPremiumResearchPopup(const Ref<PremiumResearchStaticModel>& premiumResearchStaticModel,
                                               int quantity, int price) {}

} // namespace game
