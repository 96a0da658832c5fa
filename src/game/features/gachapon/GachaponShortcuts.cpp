/*
 * Triggers gachapon actions by hand: a spin, a log line with the ticket balance, and the purchase
 * of either offer. The spin takes the ordinary use case, and the offers go through the in-app
 * purchase adapter.
 */
#include "game/features/gachapon/GachaponShortcuts.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/GachaponUseCases.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/common/GlobalConstants.h"

namespace game {

DESCRIBE(GachaponShortcuts) {
    INJECT(_useCases, _gachaponService, _currencyService, _purchaseAdapter);
    // Registers the four actions by name; the shared helper PurchaseOffer is left out.
    METHODS(PurchaseGachaponSpin, PrintGachaponTickets, PurchaseDoubleGachapon, PurchaseFastTickets);
}

void GachaponShortcuts::PurchaseGachaponSpin() {
    // The use case's conditions hold here too: without enough tickets, or during another spin,
    // nothing happens.
    _useCases->PurchaseGachaponSpin();
}

void GachaponShortcuts::PrintGachaponTickets() {
    Debug::LogFormat("GACHAPON TICKETS {0}/{1}", _currencyService->GachaponTickets(),
                     _gachaponService->MaxGachaponTickets());
}

void GachaponShortcuts::PurchaseDoubleGachapon() {
    PurchaseOffer("double_gachapon", "Error purchasing double_gachapon from test");
}

void GachaponShortcuts::PurchaseFastTickets() {
    PurchaseOffer("fast_tickets", "Error purchasing gachapon_max_tickets from test");
}

void GachaponShortcuts::PurchaseOffer(const std::string& inAppId, const std::string& errorText) {
    // Copies the text, because the error can arrive after the caller's string is gone.
    const auto onError = [errorText] { Debug::LogError(errorText); };
    _purchaseAdapter->Purchase(inAppId, {GlobalConstants::GACHAPON_CONTEXT}, {this, onError}, {});
}

} // namespace game
