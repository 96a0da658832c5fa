/*
 * Answers whether a pirates run can be paid for and takes the payment, where keys are tickets of
 * the type that the minigame's price names. The price is looked up afresh by minigame id on each
 * call. Without one there are no keys to count and ConsumeKey does nothing, yet CanAddKey says
 * yes.
 */
#include "game/features/minigames/pirates/PiratesActionsPaymentService.h"

#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PiratesActionsPaymentService) {
    INJECT(_ticketsService, _minigamesSystem, _uiSystem);
}

bool PiratesActionsPaymentService::HasKeys(const std::string& minigameId) const {
    return KeysOf(minigameId) > 0;
}

void PiratesActionsPaymentService::ConsumeKey(const std::string& minigameId) {
    if (const Ref<IMinigameStaticModel> price = _minigamesSystem->PriceOf(minigameId)) {
        // Takes exactly one ticket without a look at the balance, so HasKeys is the test to make
        // beforehand.
        _ticketsService->SpendSpecificTickets(price->ResourceCostType(), 1);
    }
}

bool PiratesActionsPaymentService::CanAddKey(const std::string& minigameId) const {
    const Ref<IMinigameStaticModel> price = _minigamesSystem->PriceOf(minigameId);
    // With a cost of 3, two keys alone are not enough, but a single general ticket makes the
    // answer yes, since general tickets are only tested for being above zero.
    return !price || KeysOf(minigameId) >= price->TicketCostPerTry() || _ticketsService->GeneralTicketsAmount() > 0;
}

void PiratesActionsPaymentService::TryToAddKey(const std::string& minigameId, const Action<bool>& onKeyAdded) {
    _uiSystem->ShowMinigamePlayAgainMenu(minigameId);
}

void PiratesActionsPaymentService::ShowPurchaseTicketsMenu(const std::string& minigameId) {
    _uiSystem->ShowMinigameMissingResourcesMenu(minigameId);
}

double PiratesActionsPaymentService::KeysOf(const std::string& minigameId) const {
    const Ref<IMinigameStaticModel> price = _minigamesSystem->PriceOf(minigameId);
    // Zero without a price, which makes HasKeys false.
    return price ? _ticketsService->GetSpecificTicketsAmount(price->ResourceCostType()) : 0;
}

} // namespace game
