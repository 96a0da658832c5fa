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
    if (!_currenciesSystem->HasAmount(tickets, price)) {
        return;
    }
    const auto refund = [=, this] {
        _currenciesSystem->Add(tickets, price, {GlobalConstants::GACHAPON_CONTEXT, "REFUND_SPIN"});
    };
    _currenciesSystem->Subtract(tickets, price, {GlobalConstants::GACHAPON_CONTEXT, "PURCHASE_SPIN"});
    _gachaponService->LaunchSpin({}, {this, refund});
}

} // namespace game
