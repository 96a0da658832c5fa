/*
 * Decides whether a duck attempt can be paid for and takes the tickets. The price is looked up by
 * minigame id, and the ticket use cases do the counting and spending. When the price cannot be
 * met, a menu opens in place of a payment.
 */
#include "game/features/minigames/ducks/DuckActionsPaymentService.h"

#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(DuckActionsPaymentService) {
    INJECT(_ticketsUseCases, _minigamesSystem, _uiSystem);
}

// A minigame without a price counts as having bullets, so it can be played for nothing.
bool DuckActionsPaymentService::HasBullets(const std::string& minigameId) const {
    const Ref<IMinigameStaticModel> price = _minigamesSystem->PriceOf(minigameId);
    return !price || _ticketsUseCases->HasEnoughSpecificTickets(price->ResourceCostType(), price->TicketCostPerTry());
}

bool DuckActionsPaymentService::CanPayForAction(const std::string& minigameId) const {
    return _ticketsUseCases->HasGeneralTickets();
}

// The check comes first so that a shortage opens the menu. If the spending itself is refused
// afterwards, the caller just gets false.
bool DuckActionsPaymentService::TryPayForAction(const std::string& minigameId) {
    if (!HasBullets(minigameId)) {
        _uiSystem->ShowMinigamePlayAgainMenu(minigameId);
        return false;
    }
    const Ref<IMinigameStaticModel> price = _minigamesSystem->PriceOf(minigameId);
    return !price || _ticketsUseCases->TryToSpendTicketForAction(price->ResourceCostType(), price->TicketCostPerTry());
}

void DuckActionsPaymentService::ShowPurchaseTicketsMenu(const std::string& minigameId) {
    _uiSystem->ShowMinigameMissingResourcesMenu(minigameId);
}

} // namespace game
