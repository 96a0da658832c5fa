/*
 * Answers with the stored country if there is one and asks the server in either case. A request
 * made behind a stored answer carries no actions, so its reply goes to the preferences alone and
 * shows up at the next Localize.
 */
#include "game/base/server/CallGeoIp.h"

#include "engine/core/JsonMapper.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/device/Http.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Preferences;

constexpr const char* StoredReplyKey = "geoip_data";

// Text that is no JSON and JSON that is no object both come out empty.
std::optional<GeoIpResult> TryRead(const std::string& text) {
    try {
        const Json reply = Json::Parse(text);
        return reply.IsObject() ? std::optional(FromJson<GeoIpResult>(reply)) : std::nullopt;
    } catch (const JsonError&) {
        return std::nullopt;
    }
}

} // namespace

DESCRIBE(GeoIpResult) {
    FIELDS(country);
}

DESCRIBE(CallGeoIp) {
    INJECT(_analyticsProvider, _settings);
}

void CallGeoIp::Localize(Action<const GeoIpResult&> onOk, Action<> onFail) {
    // The default "-" is not valid JSON, so a device with nothing stored takes the same path as
    // one with a damaged entry.
    const std::optional<GeoIpResult> stored = TryRead(Preferences::GetString(StoredReplyKey, "-"));
    _geoData = stored.value_or(GeoIpResult());
    if (stored) {
        onOk(_geoData);
        StartLastingRoutine(LookUp(nullptr, nullptr));
    } else {
        StartLastingRoutine(LookUp(std::move(onOk), std::move(onFail)));
    }
}

Routine CallGeoIp::LookUp(Action<const GeoIpResult&> onOk, Action<> onFail) {
    const platform::HttpResponse response =
        co_await platform::Http::Get(_settings->serverURL() + "geoip/country?q=" + _settings->GeoIpToken());
    if (response.status != platform::HttpResponse::Ok) {
        onFail();
        co_return;
    }

    const std::optional<GeoIpResult> result = TryRead(response.body);
    if (!result) {
        if (onFail) {
            _analyticsProvider->SendEvent(
                ErrorEvent("GEOIP_FAILED", ErrorEvent::ESeverity::Error, "Failed to get Geo IP"));
            onFail();
        }
        co_return;
    }

    // Stored only after it could be read, so a broken reply never replaces a good one.
    Preferences::SetString(StoredReplyKey, response.body);
    // A mere refresh leaves `_geoData` as Localize handed it out.
    if (onOk) {
        _geoData = *result;
        onOk(_geoData);
    }
}

} // namespace game
