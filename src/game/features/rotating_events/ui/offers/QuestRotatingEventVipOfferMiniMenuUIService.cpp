/*
 * Connects the shop's card with the purchase of the pass. Both the card's model and the purchase
 * come from the quest event's UI service; this code adds what follows the payment, which is to
 * refresh the event's menus and put the rewards in place of the mini menu.
 */
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMiniMenuUIService.h"

#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMiniMenu.h"
#include "game/features/shop/ui/ShopOfferWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

// Needs no injection list, as it adds no fields and `_uiService` is inherited.
REGISTER(QuestRotatingEventVipOfferMiniMenuUIModel);

Ref<IShopOfferWidgetModel> QuestRotatingEventVipOfferMiniMenuUIModel::ShopOfferWidgetModel() const {
    return _uiService->GetShopOfferWidgetModel();
}

DESCRIBE(QuestRotatingEventVipOfferMiniMenuUIService) {
    INJECT(_uiService, _diContainer, _rotatingEventsUIService, _uiSystem);
}

Ref<IQuestRotatingEventVipOfferMiniMenuUIModel> QuestRotatingEventVipOfferMiniMenuUIService::GetMenuUIModel() const {
    return _diContainer->Create<QuestRotatingEventVipOfferMiniMenuUIModel>();
}

void QuestRotatingEventVipOfferMiniMenuUIService::PurchaseOffer(const std::string& inAppId) {
    // The follow-up travels as a callback, so the rewards wait for the purchase and not for this
    // call's return.
    _uiService->PurchaseOffer(inAppId, {this, &QuestRotatingEventVipOfferMiniMenuUIService::OnPurchased});
}

void QuestRotatingEventVipOfferMiniMenuUIService::OnPurchased() {
    // Refreshing comes first, so the menus already know of the pass when the mini menu gives way.
    _rotatingEventsUIService->RefreshMenusForPass();
    _rotatingEventsUIService->ShowInAppRewardsInPlaceOf(_uiSystem->GetMenu<QuestRotatingEventVipOfferMiniMenu>());
}

BIND_UI_SERVICE(IQuestRotatingEventVipOfferMiniMenuUIService, QuestRotatingEventVipOfferMiniMenuUIService);

} // namespace game
