/*
 * Feeds the menu of the pass and carries out its purchase. The model stores no values of its own:
 * its getters ask the UI and in-app services again, with the current ride's id or the pass's
 * constant id. The service creates a new model for each request, and after a purchase it brings
 * the event's menus and the analytics up to date before the caller hears of it.
 */
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMenuService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(QuestRotatingEventVipOfferMenuModel) {
    INJECT(_inAppsUIService);
}

Ref<Sprite> QuestRotatingEventVipOfferMenuModel::RideIcon() const {
    return _uiService->GetEventRideEntrySprite(CurrentRideId());
}

Ref<Sprite> QuestRotatingEventVipOfferMenuModel::SpecialRideInfoIcon() const {
    // Both pictures share the entry sprite; only DioramaIcon asks for the other ride sprite.
    return RideIcon();
}

std::string QuestRotatingEventVipOfferMenuModel::Price() const {
    return _inAppsUIService->GetInAppPrice(RotatingEventConstants::PREMIUM_PASS_IN_APP_ID);
}

Ref<Sprite> QuestRotatingEventVipOfferMenuModel::DioramaIcon() const {
    return _uiService->GetEventRideSprite(CurrentRideId());
}

DESCRIBE(QuestRotatingEventVipOfferMenuService) {
    INJECT(_diContainer, _inAppPurchaseAdapter, _uiSystem, _customDimensionsService, _rotatingEventsUIService);
}

Ref<IQuestRotatingEventVipOfferMenuModel> QuestRotatingEventVipOfferMenuService::GetMenuModel() const {
    // Goes through the container because the model has an injected service of its own to be
    // filled.
    return _diContainer->Create<QuestRotatingEventVipOfferMenuModel>();
}

void QuestRotatingEventVipOfferMenuService::PurchasePremiumPass(const Action<>& onSuccess) {
    // The callback is captured by value, so it stays valid if the purchase ends after this method
    // has returned. It runs last, so that the caller finds the menus already refreshed.
    const auto onBought = [this, onSuccess](const OfferTakingResult&) {
        _rotatingEventsUIService->RefreshMenusForPass();
        _customDimensionsService->UpdateDimension03();
        onSuccess();
    };
    // Errors go to the popup handler, and `onSuccess` is not called for them.
    _inAppPurchaseAdapter->Purchase(RotatingEventConstants::PREMIUM_PASS_IN_APP_ID,
                                    {RotatingEventConstants::REWARD_CONTEXT}, ShowPurchaseError(*_uiSystem->Popups),
                                    {this, onBought});
}

BIND_UI_SERVICE(IQuestRotatingEventVipOfferMenuService, QuestRotatingEventVipOfferMenuService);

} // namespace game
