/*
 * Declares the link to the attribution service: its settings, the listener for the kit's callbacks
 * and the provider that sends events. The settings supply the key and ids when the kit is
 * initialized, and the listener is handed over in the same call. From then on data flows both
 * ways: events go out through the provider, and install data comes back through the listener to
 * the campaign service.
 */
#pragma once

#include "game/base/services/analytics/AnalyticsProviderBase.h"
#include "game/base/services/analytics/AppsFlyerCollectors.h"
#include "platform/kits/AttributionKit.h"

namespace game {

class AnalyticsSettings;
class GameSettings;
class IAppsFlyerTestAbCampaignService;
class IGameStaticModel;

/// The game's key and ids at the attribution service.
class AppsFlyerSettings : public virtual Object {
public:
    static void Describe(Type<AppsFlyerSettings>& type);

    std::string AppKey;
    std::string AndroidId;
    std::string AppleId;
};

/// Hears from the attribution kit how the app was installed, and tells the campaign service.
class AppsFlyerCallbackReceiver : public Component, public platform::IAttributionListener {
public:
    static void Describe(Type<AppsFlyerCallbackReceiver>& type);

    void OnConversionDataSuccess(const std::string& conversionData) override;
    void OnConversionDataFail(const std::string& error) override;
    void OnAppOpenAttribution(const std::string& attributionData) override;
    // Like its success counterpart above, this only writes to the log.
    void OnAppOpenAttributionFailure(const std::string& error) override;

private:
    Inject<IAppsFlyerTestAbCampaignService> _campaignService;
};

/// Reports to the attribution service, each event with a summary of the player.
class AppsFlyerAnalyticsProvider : public AnalyticsProviderBase {
public:
    static void Describe(Type<AppsFlyerAnalyticsProvider>& type);

    // Each of these acts only once.
    void Initialize(const std::string& country, const std::string& continent) override;
    // Shares its guard with Initialize, so after either of them the other does nothing.
    void InitializeForIos();
    void StartSdk();

    void EnableDebug();
    void SetUserId(const std::string& userId) override;
    void SetCurrencyCode(const std::string& currencyCode) override;
    std::string GetAppsFlyerId() const;

    // The setters serve games that do not inject the collectors. Until all three are present no
    // summary is sent, so set them before the first event.
    void SetPlayerTagCollector(IAppsFlyerPlayerTagCollector& collector) { _playerTagCollector = &collector; }
    void SetProgressCollector(IAppsFlyerProgressCollector& collector) { _progressCollector = &collector; }
    void SetStatisticsCollector(IAppsFlyerStatisticsCollector& collector) { _statisticsCollector = &collector; }

    /// Always true.
    bool SendEvent(const IEvent& event) override;

    /// Refreshes the summary of the player.
    void SendAdditionalPlayerData();

private:
    void InitializeKit(const std::string& platformName, const std::string& appId);
    bool HasCollectors() const;
    platform::KitValues CollectPlayerData() const;
    void SendEconomyEvent(const IEvent& event) const;
    void SendPlayerEvent(const IEvent& event) const;
    // Adds the game's version to the values before sending.
    void SendWithVersion(const std::string& name, platform::KitValues values = {}) const;
    bool IsPremiumSpend(const ResourceEvent& event) const;

    Inject<AppsFlyerSettings> _appsFlyerSettings;
    Inject<AppsFlyerCallbackReceiver> _callbackReceiver;
    Inject<AnalyticsSettings> _analyticsSettings;
    Inject<GameSettings> _gameSettings;
    Inject<IGameStaticModel> _staticModel;
    // The three collectors are optional injections and may be empty; check HasCollectors before
    // using them.
    Inject<IAppsFlyerPlayerTagCollector> _playerTagCollector;
    Inject<IAppsFlyerProgressCollector> _progressCollector;
    Inject<IAppsFlyerStatisticsCollector> _statisticsCollector;
    // Set before the kit is called and not cleared again, so initialization is not repeated, even
    // after an exception.
    bool _isInitialized = false;
    bool _isStarted = false;
};

} // namespace game
