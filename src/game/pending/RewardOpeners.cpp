// Not built yet: the menus of research and token rewards. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"

namespace game::ui {

void GalvoraUISystem::ShowPremiumResearchConfirmationMenu(const std::string& premiumResearchId, int tokensAmount,
                                                          const Action<bool>& onPurchased) {}

void GalvoraUISystem::ShowSelectableTokensRewardMenu() {}

} // namespace game::ui
