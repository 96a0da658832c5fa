/*
 * Keeps three machines up to date and sends taps on any of them to one listener with the id of the
 * spin. The listener can then call OfferSpin, which decides between the spin's popup and an offer
 * of gems. Thus the tap and the decision are separate steps, and the owner can act between or
 * after them.
 */
#include "game/features/figures/ui/machines/GachaMachinesWidget.h"

#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/features/figures/ui/machines/ShopGachaInAppWidget.h"
#include "game/features/figures/ui/machines/ShopGachaWidget.h"
#include "game/features/shop/IShopUIService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(GachaMachinesWidget) {
    INJECT(_gameStaticModel, _shopUIService, _uiSystem, _userController);
    FIELDS(_inAppGachaWidget, _inAppGachaButton);
    PARTS(_normalGachaWidget, _premiumGachaWidget);
}

void GachaMachinesWidget::SetListener(const Ref<ShopGachaWidget::Listener>& listener) {
    // Kept here as well because the third machine's button is handled by this widget, while the
    // other two report to the listener themselves.
    _listener = listener;
    _normalGachaWidget->SetListener(listener);
    _premiumGachaWidget->SetListener(listener);
}

void GachaMachinesWidget::SubscribeToEventsInternal() {
    Listen(_inAppGachaButton->onClick,
           {this, [this] { _listener->OnSpinButtonClicked(ShopGachaInAppWidget::INAPP_GACHA_SPIN_ID); }});
}

void GachaMachinesWidget::Refresh() {
    _normalGachaWidget->SetGacha();
    _premiumGachaWidget->SetGacha();
    _inAppGachaWidget->SetGacha(_gameStaticModel->GetGachaSpin(ShopGachaInAppWidget::INAPP_GACHA_SPIN_ID));
}

void GachaMachinesWidget::OfferSpin(const std::string& spinId) {
    // The id must belong to a known spin, as the price is read from the result straight away.
    const Ref<GachaSpinStaticModel> spin = _gameStaticModel->GetGachaSpin(spinId);
    const bool canPay = _userController->GetResourceAmount(CurrencyIds::Gems) >= spin->amount;
    // A free video opens the popup even without enough gems. For a spin of 30, a player with 29
    // gems and no video is offered gems for the full 30; with a video, or with 30 gems, the popup
    // opens.
    if (canPay || _shopUIService->IsSpinFreeDailyVideoAvailable(spinId)) {
        _uiSystem->ShowGachaInfoPopup(spin);
    } else {
        _uiSystem->Popups->ShowBuyTokensPopup(spin->amount);
    }
}

} // namespace game
