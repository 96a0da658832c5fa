/*
 * Gives a counting badge its number by asking the currency service for the tickets held, afresh at
 * each call.
 */
#include "game/features/gachapon/ui/GachaponAlertCondition.h"

#include "game/features/gachapon/GachaponCurrencyService.h"

namespace game {

DESCRIBE(GachaponAlertCondition) {
    INJECT(_currencyService);
}

int GachaponAlertCondition::GetAlertAmount() {
    return _currencyService->GachaponTickets();
}

} // namespace game
