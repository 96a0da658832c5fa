/*
 * Gives the purchase popup its model and runs the purchase it asks for. A hold is kept on the
 * popup while the payment runs; the result releases it and closes the popup, after which a failure
 * shows an error and a success refreshes the market menu.
 */
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"
#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusPurchasePopup.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidgetUIModel.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class PremiumPurchasesPopupUIService : public IPremiumBonusPurchasesPopupUIService {
public:
    static void Describe(Type<PremiumPurchasesPopupUIService>& type);

    Ref<IPremiumBonusWidgetUIModel> GetModel(const std::string& premiumBonusId) const override {
        // The id must belong to a known bonus, since the view model's constructor dereferences
        // what Find returns.
        return _container->Create<PremiumBonusWidgetUIModel>(_premiumBonusesSystem->Find(premiumBonusId));
    }

    void OnPremiumPurchased(const std::string& premiumBonusId) override {
        PremiumBonusPurchasePopup& popup = _uiSystem->GetMenu<PremiumBonusPurchasePopup>();
        // Taken before the purchase starts, because a refusal calls back at once, and the release
        // must come after the hold.
        _payment = popup.Hold("a bonus is being paid for");
        const auto close = [this, &popup](bool isBought) {
            // Let go before the popup is asked to close, so the hold is not still in force at that
            // point.
            _payment.reset();
            CloseOfferMenu(*_uiSystem, popup, {this, [this, isBought] { OnClosed(isBought); }});
        };
        _useCases->PurchasePremiumBonus(premiumBonusId, {this, close});
    }

private:
    void OnClosed(bool isBought) {
        if (!isBought) {
            _uiSystem->Popups->ShowErrorPopup();
        } else if (const Ref<MarketMenu> menu = _uiSystem->CurrentMenu()) {
            // Lets the menu pick up the bonus's new state; if there is no current MarketMenu,
            // nothing needs refreshing.
            menu->Refresh();
        }
    }

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<PremiumBonusesUseCases> _useCases;
    // A member rather than a local, so the hold outlasts OnPremiumPurchased and stays until the
    // result arrives.
    MenuHold _payment;
};

BIND_UI_SERVICE(IPremiumBonusPurchasesPopupUIService, PremiumPurchasesPopupUIService);

DESCRIBE(PremiumPurchasesPopupUIService) {
    INJECT(_container, _uiSystem, _premiumBonusesSystem, _useCases);
}

} // namespace game
