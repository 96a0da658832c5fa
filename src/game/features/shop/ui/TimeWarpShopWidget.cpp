/*
 * Shows a time warp as a shop card with the money it yields and its duration, and picks the popup
 * that a buy click opens. The refresh and the purchase popup each build their own warp through
 * MakeTimeWarp, so neither relies on figures left by the other.
 */
#include "game/features/shop/ui/TimeWarpShopWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(TimeWarpShopWidget) {
    INJECT(_container, _gameStaticModel, _galvoraUISystem, _userController);
    FIELDS(_timeLabel, _moneyIcon);
}

void TimeWarpShopWidget::RefreshInternal() {
    InGameShopWidget::RefreshInternal();
    const Ref<UITimeWarpModel> warp = MakeTimeWarp();
    // Set after the base refresh, so this text is the one that stays. The amount is rounded down:
    // 1234.9 is formatted as 1234.
    _amountLabel->SetText(ToShortUnitWithUnits(std::floor(warp->MoneyGenerated())));
    _moneyIcon->SetSprite(_galvoraUISystem->GetCurrentMoneySprite());
    _timeLabel->SetText(warp->DurationText());
}

void TimeWarpShopWidget::OnBuyButtonClicked() {
    // Having exactly the price is enough: at a price of 50, 50 gems open the time warp popup and
    // 49 open the token popup.
    if (_userController->GetResourceAmount(CurrencyIds::Gems) < _model->PriceAmount()) {
        _galvoraUISystem->Popups->ShowBuyTokensPopup(_model->PriceAmount());
    } else {
        _galvoraUISystem->Popups->ShowBuyTimeWarpPopup(MakeTimeWarp());
    }
}

Ref<UITimeWarpModel> TimeWarpShopWidget::MakeTimeWarp() const {
    const Ref<UITimeWarpModel> warp = _container->Create<UITimeWarpModel>(_gameStaticModel->GetItem(_model->Item()));
    warp->AssociateIngame(_gameStaticModel->GetInGame(_model->Id()).Cast<GalvoraInGameStaticModel>());
    // The in-game item is attached first, so that the money is worked out with it in place.
    warp->RefreshMoneyGenerated();
    return warp;
}

} // namespace game
