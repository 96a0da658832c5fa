/*
 * Shows the price of a sale's first pack beside a full price worked out backwards from the
 * discount. SetData keeps the sale and Refresh reads everything else anew, so Refresh can be
 * called again on its own.
 */
#include "game/features/offers/sales/ui/SalePurchaseButton.h"

#include "game/base/kernel/format/CurrencyConversor.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

constexpr float CentsInOne = 100;
constexpr float OneCent = 0.01f;

} // namespace

DESCRIBE(SalePurchaseButton) {
    INJECT(_staticModel, _inAppsUIService);
    FIELDS(_priceView);
}

float SalePurchaseButton::RoundToSalePrice(float price) {
    // The inner rounding drops fractions of a cent, the outer one goes to whole units: 12.344
    // becomes 12.34, then 12, then 11.99.
    return Round(Round(price * CentsInOne) / CentsInOne) - OneCent;
}

void SalePurchaseButton::SetData(const Ref<SaleStaticModel>& sale) {
    _saleStaticModel = sale;
    Refresh();
}

void SalePurchaseButton::Refresh() {
    // First needs at least one pack, so a sale without packs leaves the price view untouched.
    if (!_saleStaticModel || _saleStaticModel->in_apps.IsEmpty()) {
        return;
    }
    if (const Ref<SaleInfoStaticModel> info = _staticModel->salesInfo.GetOr(_saleStaticModel->id)) {
        const std::string& inAppId = _saleStaticModel->in_apps.First();
        _priceView->Show(
            {inAppId, FullPrice(inAppId, info->discount), _inAppsUIService->GetInAppPrice(inAppId), info->discount});
    }
}

std::string SalePurchaseButton::FullPrice(const std::string& inAppId, float discount) const {
    const float price = _inAppsUIService->GetInAppPriceValue(inAppId);
    // A discount of 1 would divide by zero below and a larger one would turn the price negative; a
    // price of 0 gives nothing to scale up. A dash stands in for both.
    if (price == 0 || discount >= 1) {
        return "-";
    }
    // The discount is a fraction of the full price: 6.00 at 0.4 gives 6 / 0.6 = 10, shown as 9.99.
    return CurrencyConversor::ToString(_inAppsUIService->GetInAppCurrencyCode(inAppId),
                                       RoundToSalePrice(price / (1 - discount)), /*showDecimals=*/true);
}

} // namespace game
