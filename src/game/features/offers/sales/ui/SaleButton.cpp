/*
 * Fills a sale button from two records: the dynamic one gives the end time, the static one the
 * icon. SetSale stores both and refreshes; later calls to RefreshTimer only recompute the
 * countdown.
 */
#include "game/features/offers/sales/ui/SaleButton.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"

namespace game {

DESCRIBE(SaleButton) {
    INJECT(_assetProvider, _serverTimeController);
    FIELDS(_icon, _timeLeftLabel);
}

void SaleButton::SetSale(const Ref<SaleDynamicModel>& sale, const Ref<SaleInfoStaticModel>& saleInfo) {
    _saleModel = sale;
    _saleInfoModel = saleInfo;
    RefreshData();
}

void SaleButton::RefreshData() {
    // Until both records are set, the icon and the timer stay as they are.
    if (_saleModel && _saleInfoModel) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(_saleInfoModel->hud_icon));
        RefreshTimer();
    }
}

void SaleButton::RefreshTimer() {
    if (!_saleModel) {
        return;
    }
    const int secondsLeft = _saleModel->end_time - _serverTimeController->GetServerTimestamp();
    // With end_time 1000, a server time of 940 leaves 60 seconds; at 1000 the result is 0 and the
    // button hides.
    if (secondsLeft < 1) {
        GetNode().SetActive(false);
    }
    _timeLeftLabel->SetText(ToCountdown(secondsLeft));
}

} // namespace game
