/*
 * Passes a component's calls to the tickets service: one logs the general balance and the wait for
 * the next ticket, the others add or spend as many as the tickets field holds.
 */
#include "game/features/minigames/tickets/MinigamesTicketsShortcuts.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"

namespace game {

DESCRIBE(MinigamesTicketsShortcuts) {
    INJECT(_ticketsService);
    FIELDS(tickets);
    METHODS(PrintTickets, AddTickets, SpendTickets);
}

void MinigamesTicketsShortcuts::PrintTickets() {
    Debug::LogFormat("#MINIGAMES TICKETS# Current amount: {}/{}", _ticketsService->GeneralTicketsAmount(),
                     _ticketsService->GeneralTicketsMaxAmount());
    Debug::Log("#MINIGAMES TICKETS# New Ticket in: " + ToShortReadableTime(_ticketsService->NextTicketTime()));
}

void MinigamesTicketsShortcuts::AddTickets() {
    _ticketsService->AddGeneralTickets(tickets);
}

// A number above the balance spends nothing: with 1 ticket held and the field at 2, the balance
// stays 1.
void MinigamesTicketsShortcuts::SpendTickets() {
    _ticketsService->SpendGeneralTickets(tickets);
}

} // namespace game
