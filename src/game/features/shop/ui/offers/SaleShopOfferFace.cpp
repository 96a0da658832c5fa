/*
 * Draws the part of a sale card that shows the title, picture, countdown and one pack. ShowSale
 * fills in the sale, ShowTimeLeft can then be called alone on each tick, and ShowPack swaps the
 * pack and tells the caller whether it is still unpurchased.
 */
#include "game/features/shop/ui/offers/SaleShopOfferFace.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/sales/ui/InAppOfferPreviewWidget.h"
#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/shop/ui/offers/SaleShopOfferUIModel.h"

namespace game {

DESCRIBE(SaleShopOfferFace) {
    FIELDS(_offerImage, _titleLabel, _timeLeftLabel);
    PARTS(_inAppOfferPreviewWidgetPool);
}

void SaleShopOfferFace::SetListener(const Ref<IInAppOfferPreviewWidgetEventsListener>& listener) {
    _inAppOfferPreviewWidgetPool->SetListener(listener);
}

void SaleShopOfferFace::ShowSale(const ISaleShopOfferUIModel& sale) {
    _titleLabel->SetText(sale.Title());
    _offerImage->SetSprite(sale.OfferIcon());
    ShowTimeLeft(sale.TimeLeft());
}

void SaleShopOfferFace::ShowTimeLeft(int seconds) {
    _timeLeftLabel->SetText(ToCountdown(seconds));
}

bool SaleShopOfferFace::ShowPack(const Ref<IInAppOfferPreviewWidgetUIModel>& pack) {
    // A list of one, so that a single pack is shown at a time.
    _inAppOfferPreviewWidgetPool->ShowWidgets(InAppOfferPreviewUIModels{pack});
    for (const Ref<InAppOfferPreviewWidget>& preview : _inAppOfferPreviewWidgetPool->Widgets()) {
        // A count equal to the limit does not scroll; one item more does.
        preview->SetScrollInteractable(pack->GachaItemModels().Count() > ItemsWithoutScrolling);
    }
    // The multi-pack card enables its main button by this result.
    return pack->State() == IInAppOfferPreviewWidgetUIModel::eState::NOT_PURCHASED;
}

} // namespace game
