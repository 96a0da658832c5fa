/*
 * Writes the contents of the welcome pack into fixed labels and starts its purchase. ShowContents
 * goes through the pack's items and picks the label by item type, then names the gacha if there is
 * one. The sale, the pack and the services come from the base class.
 */
#include "game/features/offers/sales/ui/WelcomePackSalePopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(WelcomePackSalePopup) {
    FIELDS(_gemsLabel, _boosterNameLabel);
    OPTIONAL_FIELDS(_gachaLabel);
}

void WelcomePackSalePopup::ShowContents() {
    // Items of other types are passed over. There is one label per type, so of two items with the
    // same type the later one would be seen.
    for (const auto& [item, quantity] : _clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel)) {
        if (item->Type() == SaleItemType::gems) {
            _gemsLabel->SetText(fmt::format("+{} {}", quantity, Localization::Get("gems", "RESOURCES")));
        } else if (item->Type() == SaleItemType::timewarp) {
            // The length of one warp comes from the item table, cut to a single time unit; the
            // quantity is printed beside it, not multiplied in.
            const std::string time =
                ToShortReadableTime(_staticModel->GetItem(item->id)->timeAmount, /*maxTimeUnits=*/1);
            _boosterNameLabel->SetText(
                fmt::format("{}: {} x {}", Localization::Get("UI_SALE_ITEM_TIMEWARP"), quantity, time));
        }
    }
    // A pack without a gacha view, or a layout without the label, leaves the title as it was.
    if (const Ref<GachaViewStaticModel> view = _staticModel->GetGachaView(_inAppStaticModel->gacha);
        view && _gachaLabel) {
        // The index completes the text key: a gacha_index of 2 looks up UI_GACHA_TITLE_2.
        _gachaLabel->SetText(Localization::Get(fmt::format("UI_GACHA_TITLE_{}", view->gacha_index)));
    }
}

void WelcomePackSalePopup::OnBuyButtonClick() {
    _clientSaleUIService->PurchaseClientSale(
        {.saleId = _saleStaticModel->id, .inAppId = _inAppStaticModel->id, .context = "WELCOME_PACK"});
    // Closes straight after the request, whatever comes of the purchase.
    Close();
}

} // namespace game
