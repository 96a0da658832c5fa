#pragma once

#include "engine/core/Callback.h"
#include "platform/kits/KitLog.h"

namespace platform {

/// Hears how the app came to be installed or opened. The data are JSON objects.
class IAttributionListener : public virtual engine::Object {
public:
    virtual void OnConversionDataSuccess(const std::string& conversionData) = 0;
    virtual void OnConversionDataFail(const std::string& error) = 0;
    virtual void OnAppOpenAttribution(const std::string& attributionData) = 0;
    virtual void OnAppOpenAttributionFailure(const std::string& error) = 0;
};

/// The kit that tells which advertising brought a player. The desktop form writes to the `KitLog`.
class AttributionKit {
public:
    struct AdRevenue {
        std::string network;
        std::string mediation;
        std::string currency;
        double revenue = 0;
    };

    static constexpr const char* CustomMediation = "custom";

    static void Initialize(const std::string& key, const std::string& appId, IAttributionListener& listener);
    static void EnableConsentDataCollection();
    static void EnableDebug();

    /// The listener hears the conversion data in a later frame.
    static void Start();

    static std::string InstallationId();
    static void SetCustomerUserId(const std::string& userId);
    static void SetCurrencyCode(const std::string& currencyCode);

    /// Goes with every later event.
    static void SetAdditionalData(const KitValues& data);
    static void SendEvent(const std::string& name, const KitValues& values = {});
    static void LogAdRevenue(const AdRevenue& revenue, const KitValues& parameters);

    static void LogCallback(const std::string& callbackName, const std::string& text);
    static KitValues ParseCallbackData(const std::string& text);

    /// What `Start` will report; with no data it fails. Unless told otherwise, no campaign brought a desktop's player.
    static void ProvideConversionData(std::optional<std::string> conversionData);
};

} // namespace platform
