/*
 * Guards and charges a spin paid for with tickets: check the balance, launch, then spend on
 * success.
 */
#include "game/features/gachapon/GachaponUseCases.h"

#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ICurrencyController.h"

namespace game {

DESCRIBE(GachaponUseCases) {
    INJECT(_gachaponService, _currenciesSystem);
}

void GachaponUseCases::PurchaseGachaponSpin() {
    const char* tickets = IGachaponCurrencyService::TicketsId;
    const int price = _gachaponService->GetLaunchCost();
    if (_isSpinning || !_currenciesSystem->HasAmount(tickets, price)) {
        return;
    }
    // Captures the price by value, so the amount charged is the one checked. Either answer lifts
    // the lock.
    const auto settle = [=, this](bool hasWon) {
        _isSpinning = false;
        if (hasWon) {
            _currenciesSystem->Subtract(tickets, price, {GlobalConstants::GACHAPON_CONTEXT, "PURCHASE_SPIN"});
        }
    };
    // Set before the launch: an answer given during the call would otherwise clear the flag first
    // and leave it stuck on.
    _isSpinning = true;
    _gachaponService->LaunchSpin({}, {this, settle});
}

} // namespace game
