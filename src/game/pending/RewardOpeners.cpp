#include "game/ui/core/GalvoraUISystem.h"

namespace game::ui {

Sequence GalvoraUISystem::ShowPurchasesResourcesMenu(const Map<std::string, int>& managerTokens,
                                                     const Map<eResource, double>& resources,
                                                     bool showParticlesOnPurchase, const Action<>& onPurchaseSucceed) {
    return NewSequence();
}

void GalvoraUISystem::ShowPurchaseConfirmationMenu(const PurchaseConfirmationData& data, const Action<>& onConfirm) {}

void GalvoraUISystem::ShowPremiumResearchConfirmationMenu(const std::string& premiumResearchId, int tokensAmount,
                                                          const Action<bool>& onPurchased) {}

void GalvoraUISystem::ShowSelectableTokensRewardMenu() {}

} // namespace game::ui
