/*
 * Gives the offer menu its price and passes the purchase to the store adapter, both for the same
 * product.
 */
#include "game/features/managers_event/ui/WeekdayEventVipOfferMenuService.h"

#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

// Shared by the price and the purchase, so that the price on display is that of the product being
// bought.
constexpr const char* PassInAppId = "event_managers_premium_pass";

} // namespace

DESCRIBE(WeekdayEventVipOfferMenuModel) {
    INJECT(_inAppsUIService);
}

std::string WeekdayEventVipOfferMenuModel::Price() const {
    return _inAppsUIService->GetInAppPrice(PassInAppId);
}

DESCRIBE(WeekdayEventVipOfferMenuService) {
    INJECT(_container, _purchaseAdapter);
}

Ref<IWeekdayEventVipOfferMenuModel> WeekdayEventVipOfferMenuService::GetMenuModel() const {
    // Created by the container, because the model needs the price service injected.
    return _container->Create<WeekdayEventVipOfferMenuModel>();
}

void WeekdayEventVipOfferMenuService::PurchasePremiumPass(const Action<>& onSuccess) {
    _purchaseAdapter->Purchase(PassInAppId, {WeekdayEventsUseCases::Context}, /*onError=*/{}, Unowned(onSuccess));
}

BIND_UI_SERVICE(IWeekdayEventVipOfferMenuService, WeekdayEventVipOfferMenuService);

} // namespace game
