/*
 * Pays for a minigame action with its own tickets and turns general tickets into them when they
 * run short. TryToSpendTicketForAction drives this: it checks the balance, converts step by step,
 * and spends at the end. Balances and spending go through the tickets service, rates and
 * conversions through the conversors.
 */
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"

#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

// A manager of "chef" gives "VISIT_CHEF_MANAGER".
std::string MinigamesTicketsEvents::GetVisitManagerEvent(const std::string& manager) {
    return "VISIT_" + ToUpper(manager) + "_MANAGER";
}

DESCRIBE(MinigamesTicketsUseCases) {
    INJECT(_ticketsService, _conversorsService, _conversorsUseCases, _uiSystem);
}

bool MinigamesTicketsUseCases::HasEnoughSpecificTickets(const std::string& minigameCostId, double amount) const {
    return _ticketsService->GetSpecificTicketsAmount(minigameCostId) >= amount;
}

bool MinigamesTicketsUseCases::HasGeneralTickets() const {
    return _ticketsService->GeneralTicketsAmount() > 0;
}

int MinigamesTicketsUseCases::GetConversionRate(const std::string& minigameCostId) const {
    return ToInt(_conversorsService->GetAmountConverted(MinigamesConstants::GeneralTickets, minigameCostId, 1));
}

bool MinigamesTicketsUseCases::TryConvertGeneralTicket(const std::string& minigameCostId) {
    const double before = _ticketsService->GetSpecificTicketsAmount(minigameCostId);
    // A rate of 0 or less rules out the conversion, as does having no general ticket.
    if (const int rate = GetConversionRate(minigameCostId); rate > 0 && HasGeneralTickets()) {
        _conversorsUseCases->ConvertNonPremiumResources(MinigamesConstants::GeneralTickets, minigameCostId, rate);
    }
    // Judged by the balance, so a conversion that did nothing counts as a failure.
    return _ticketsService->GetSpecificTicketsAmount(minigameCostId) > before;
}

bool MinigamesTicketsUseCases::TryToSpendTicketForAction(const std::string& minigameCostId, int amount) {
    // At a price of 5 with 1 held and 2 gained each round, the balance goes 1, 3, 5 and the loop
    // ends. A round that does not raise the balance gives up, and conversions already made are
    // kept.
    while (!HasEnoughSpecificTickets(minigameCostId, amount)) {
        if (!TryConvertGeneralTicket(minigameCostId)) {
            return false;
        }
    }
    _ticketsService->SpendSpecificTickets(minigameCostId, amount);
    return true;
}

void MinigamesTicketsUseCases::ShowSpendTicketsPopup(const std::string& minigameId) {
    _uiSystem->ShowMinigamePlayAgainMenu(minigameId);
}

} // namespace game
