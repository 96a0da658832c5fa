/*
 * Declares a component whose public methods take no arguments, so each can be run as a command.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GachaponUseCases;
class IGachaponCurrencyService;
class IGachaponService;
class IGalvoraInAppPurchaseAdapter;

/// A developer's handles on the gachapon.
class GachaponShortcuts : public Component {
public:
    static void Describe(Type<GachaponShortcuts>& type);

    void PurchaseGachaponSpin();
    void PrintGachaponTickets();
    void PurchaseDoubleGachapon();
    void PurchaseFastTickets();

private:
    // Both offers share this path and differ only in the product id and in the text logged on an
    // error.
    void PurchaseOffer(const std::string& inAppId, const std::string& errorText);

    Inject<GachaponUseCases> _useCases;
    Inject<IGachaponService> _gachaponService;
    Inject<IGachaponCurrencyService> _currencyService;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
};

} // namespace game
