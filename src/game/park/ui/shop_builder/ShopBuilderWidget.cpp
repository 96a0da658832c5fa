/*
 * Turns clicks on a ride's card into a purchase, listener calls and an analytics report. All
 * layouts under the card's node get the same four handlers, so whichever is showing calls back
 * here with the ride's id. Only the purchase acts on the market; the other three pass the id to
 * the listener, and without one they do nothing.
 */
#include "game/park/ui/shop_builder/ShopBuilderWidget.h"

#include "engine/core/locale/Format.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/shop_builder/ShopBuilderStates.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

constexpr const char* JungleRideId = "JUNGLE_RIDE";
constexpr const char* BUILD_JUNGLE_RIDE = "BUILD_JUNGLE_RIDE_{0}";

} // namespace

REGISTER(ShopBuilderWidgetPool);

DESCRIBE(ShopBuilderWidget) {
    INJECT(_marketSystem, _analytics);
}

void ShopBuilderWidget::SetListenerInternal(const Ref<IShopBuilderWidgetEventsListener>& listener) {
    // Layouts that are inactive now are included, because the card can switch to them later
    // without the listener being set again.
    for (const Ref<ShopBuilderBaseState>& state :
         GetNode().GetComponentsInChildren<ShopBuilderBaseState>(Inactive::Include)) {
        state->SetListener({this, &ShopBuilderWidget::OnPurchaseClicked},
                           {this, &ShopBuilderWidget::OnOpenEvolutionsClicked},
                           {this, &ShopBuilderWidget::OnStartConstructionClicked},
                           {this, &ShopBuilderWidget::OnFinishConstructionWithGemsClicked});
    }
}

void ShopBuilderWidget::OnPurchaseClicked(std::string shopId) {
    const bool isBought = _marketSystem->TryToLevelUpGenerator(shopId);
    // The card is redrawn before the result is tested, so a refused purchase refreshes it too.
    Refresh();
    if (!isBought) {
        return;
    }
    if (_listener) {
        _listener->OnShopBuilderPurchased(shopId);
    }
    ReportRideBuilt(*_analytics, shopId);
}

void ShopBuilderWidget::OnOpenEvolutionsClicked(std::string shopId) {
    if (_listener) {
        _listener->OnShopBuilderOpenEvolutions(shopId);
    }
}

void ShopBuilderWidget::OnStartConstructionClicked(std::string shopId) {
    if (_listener) {
        _listener->OnShopBuilderStartConstructionRequested(shopId);
    }
}

void ShopBuilderWidget::OnFinishConstructionWithGemsClicked(std::string shopId) {
    if (_listener) {
        _listener->OnShopBuilderFinishConstructionWithGemsRequested(shopId);
    }
}

void ReportRideBuilt(IAnalyticsProvider& analytics, const std::string& shopId) {
    // With 1 filled in, this gives "BUILD_JUNGLE_RIDE_1", which serves both as the event's name
    // and as the key of the stored flag.
    const std::string name = Format(BUILD_JUNGLE_RIDE, 1);
    if (shopId != JungleRideId || platform::Preferences::GetInt(name) == 1) {
        return;
    }
    analytics.SendEvent(DesignEvent(name));
    analytics.SendEventToAppsflyer(DesignEvent(name));
    platform::Preferences::SetInt(name, 1);
}

} // namespace game
