/*
 * Shows a rotating event's offer in the shop while it is active, and starts its purchase on a
 * click.
 */
#include "game/features/shop/ui/offers/RotatingEventsShopSection.h"

#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"

namespace game {

DESCRIBE(RotatingEventsShopSection) {
    INJECT(_eventUiService, _rotatingEventsUIService);
    PARTS(_shopOfferWidget);
}

void RotatingEventsShopSection::InitializeInternal() {
    _shopOfferWidget->SetListener(this);
}

void RotatingEventsShopSection::RefreshInternal() {
    const Ref<IShopOfferWidgetModel> offer = _eventUiService->GetShopOfferWidgetModel();
    // The service has to return a model even with no active offer, since it is the model that
    // tells whether there is one.
    GetNode().SetActive(offer->IsOfferActive());
    if (offer->IsOfferActive()) {
        ShowModel(*_shopOfferWidget, offer);
    }
}

void RotatingEventsShopSection::OnOfferClicked(ShopOfferWidget& offer) {
    const auto onBought = [this] {
        // Refreshed first, so the section is up to date when the rewards appear.
        Refresh();
        _rotatingEventsUIService->ShowInAppRewards({});
    };
    _eventUiService->PurchaseOffer(offer.Model()->InAppId(), {this, onBought});
}

} // namespace game
