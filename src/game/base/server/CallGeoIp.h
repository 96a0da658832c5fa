#pragma once

#include "game/Game.h"

namespace game {

class CoreServerSettings;
class IAnalyticsProvider;

/// Where the server sees the device.
struct GeoIpResult {
    static void Describe(Type<GeoIpResult>& type);

    std::optional<std::string> country;
};

/// Finds the device's country.
class ICallGeoIp : public virtual Object {
public:
    virtual const GeoIpResult& geoData() const = 0;

    /// Answers at once when an earlier lookup is stored, and then only refreshes that.
    virtual void Localize(Action<const GeoIpResult&> onOk, Action<> onFail) = 0;
};

/// Asks the game server for the country, and keeps its last answer with the preferences.
class CallGeoIp : public Component, public ICallGeoIp {
public:
    static void Describe(Type<CallGeoIp>& type);

    const GeoIpResult& geoData() const override { return _geoData; }
    void Localize(Action<const GeoIpResult&> onOk, Action<> onFail) override;

private:
    Routine LookUp(Action<const GeoIpResult&> onOk, Action<> onFail);

    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<CoreServerSettings> _settings;
    GeoIpResult _geoData;
};

} // namespace game
