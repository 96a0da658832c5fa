/*
 * Reads and adds gachapon tickets as one currency of the currencies system, with no count of its
 * own.
 */
#include "game/features/gachapon/GachaponCurrencyService.h"

#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"

namespace game {

DESCRIBE(GachaponCurrencyService) {
    INJECT(_currenciesSystem);
}

int GachaponCurrencyService::GachaponTickets() const {
    return ToInt(_currenciesSystem->GetAmount(TicketsId));
}

void GachaponCurrencyService::AddGachaponTickets(int amount) {
    // The second label marks these tickets as generated; spending has its own, PURCHASE_SPIN.
    _currenciesSystem->Add(TicketsId, amount, {GlobalConstants::GACHAPON_CONTEXT, "TICKET_GENERATION"});
}

} // namespace game
