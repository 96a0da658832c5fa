/*
 * Spreads analytics calls over several providers and decides which of them gets which event.
 * Events that are not design events go on to Facebook and AppsFlyer too, while design events are
 * kept from them, except for AWAKE, which AppsFlyer gets.
 */
#include "game/base/services/analytics/AnalyticsController.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/analytics/EditorAnalyticsProvider.h"
#include "game/base/services/analytics/FacebookAnalyticsProvider.h"
#include "game/base/services/analytics/FirebaseAnalyticsProvider.h"
#include "game/base/services/analytics/GameAnalyticsProvider.h"

namespace game {

DESCRIBE(AnalyticsController) {
    INJECT(GameAnalytics, FacebookAnalytics, AppsFlyerAnalytics, FirebaseAnalytics, _editorAnalytics, _settings,
           _staticModel);
}

void AnalyticsController::Initialize(const std::string& country, const std::string& continent) {
    GameAnalytics->Initialize(country, continent);
    FirebaseAnalytics->Initialize(country, continent);
    _editorAnalytics->Initialize(country, continent);
    // An empty local user id marks the first run, so this has to happen before an id is stored.
    // INIT goes straight to AppsFlyer, as SendEvent would not pass a design event of that name on
    // to it.
    if (const bool isFirstRun = _staticModel->LocalUserId().empty(); isFirstRun) {
        AppsFlyerAnalytics->SendEvent(DesignEvent("INIT", {}, {}, 0));
    }
}

void AnalyticsController::SetUserId(const std::string& userId) {
    AppsFlyerAnalytics->SetUserId(userId);
    FirebaseAnalytics->SetUserId(userId);
}

void AnalyticsController::SetCurrencyCode(const std::string& currencyCode) {
    AppsFlyerAnalytics->SetCurrencyCode(currencyCode);
}

bool AnalyticsController::SendEvent(const IEvent& event) {
    if (!_settings->AreAnalyticsEnabled()) {
        // With analytics switched off, the event counts as accepted though it goes nowhere.
        return true;
    }
    bool isAccepted = GameAnalytics->SendEvent(event) && FirebaseAnalytics->SendEvent(event);

    const auto* design = event.As<DesignEvent>();
    if (!design) {
        // The call stands on the left of the && so that Facebook gets the event even when
        // isAccepted is already false.
        isAccepted = FacebookAnalytics->SendEvent(event) && isAccepted;
    }
    if (!design || design->Name == "AWAKE") {
        // The result is not used, so AppsFlyer has no say in what the caller is told.
        AppsFlyerAnalytics->SendEvent(event);
    }
    return isAccepted;
}

// Reaches AppsFlyer without the filter or the settings check of SendEvent, and returns true
// whatever the provider answers.
bool AnalyticsController::SendEventToAppsflyer(const IEvent& event) {
    AppsFlyerAnalytics->SendEvent(event);
    return true;
}

std::string AnalyticsController::GetAppsFlyerId() {
    return AppsFlyerAnalytics->GetAppsFlyerId();
}

} // namespace game
