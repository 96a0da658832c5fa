/*
 * Declares the one analytics object that callers need: it implements the general provider
 * interface and the AppsFlyer one, and holds the concrete providers as injected members. A record
 * comes in through SendEvent or, when it is meant for AppsFlyer, through SendEventToAppsflyer. The
 * settings and the static model are injected beside the providers.
 */
#pragma once

#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

class AnalyticsSettings;
class AppsFlyerAnalyticsProvider;
class EditorAnalyticsProvider;
class FacebookAnalyticsProvider;
class FirebaseAnalyticsProvider;
class GameAnalyticsProvider;
class IGameStaticModel;

/// The front-end of analytics: it decides which provider sees which record.
class AnalyticsController : public IAnalyticsProvider, public IAnalyticsAppsFlyerInfo {
public:
    static void Describe(Type<AnalyticsController>& type);

    void Initialize(const std::string& country, const std::string& continent) override;
    void SetUserId(const std::string& userId) override;
    void SetCurrencyCode(const std::string& currencyCode) override;
    // Pausing and resuming end here: the empty bodies pass nothing on to the providers.
    void Pause() override {}
    void Resume() override {}
    bool SendEvent(const IEvent& event) override;
    bool SendEventToAppsflyer(const IEvent& event) override;
    std::string GetAppsFlyerId() override;

private:
    Inject<GameAnalyticsProvider> GameAnalytics;
    Inject<FacebookAnalyticsProvider> FacebookAnalytics;
    Inject<AppsFlyerAnalyticsProvider> AppsFlyerAnalytics;
    Inject<FirebaseAnalyticsProvider> FirebaseAnalytics;
    Inject<EditorAnalyticsProvider> _editorAnalytics;
    Inject<AnalyticsSettings> _settings;
    Inject<IGameStaticModel> _staticModel;
};

} // namespace game
