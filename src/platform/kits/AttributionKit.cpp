/*
 * Records attribution calls in the `KitLog` and plays back conversion data that is held in per-run
 * state. `Initialize` sets the listener, and `Start` posts a delivery that reaches it later with
 * either the data or a failure. The listener must be set by the time that delivery runs, or
 * nothing is reported.
 */
#include "platform/kits/AttributionKit.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "platform/device/Device.h"

namespace platform {

using namespace engine;

namespace {

struct AttributionKitState {
    // Held weakly: a listener that is gone by the time of delivery is skipped.
    Weak<IAttributionListener> listener;
    std::optional<std::string> conversionData = R"({"af_status":"Organic"})";
    KitValues additionalData;
};

void DeliverConversionData() {
    // The state is read at delivery, so data provided after `Start` but before the posted task
    // runs still counts.
    const AttributionKitState& state = PerRun<AttributionKitState>();
    if (!state.listener) {
        return;
    }
    if (state.conversionData) {
        state.listener->OnConversionDataSuccess(*state.conversionData);
    } else {
        state.listener->OnConversionDataFail("No conversion data");
    }
}

} // namespace

void AttributionKit::Initialize(const std::string& key, const std::string& appId, IAttributionListener& listener) {
    PerRun<AttributionKitState>().listener = &listener;
    KitLog::Write("attribution.Initialize", {appId});
}

void AttributionKit::EnableConsentDataCollection() {
    KitLog::Write("attribution.EnableConsentDataCollection");
}

void AttributionKit::EnableDebug() {
    KitLog::Write("attribution.EnableDebug");
}

void AttributionKit::Start() {
    KitLog::Write("attribution.Start");
    Engine::Current().Post(DeliverConversionData);
}

std::string AttributionKit::InstallationId() {
    return Device::UniqueId();
}

void AttributionKit::SetCustomerUserId(const std::string& userId) {
    KitLog::Write("attribution.SetCustomerUserId", {userId});
}

void AttributionKit::SetCurrencyCode(const std::string& currencyCode) {
    KitLog::Write("attribution.SetCurrencyCode", {currencyCode});
}

void AttributionKit::SetAdditionalData(const KitValues& data) {
    // Stores the new data and compares it with what it replaced, so repeating the same data writes
    // no entry. A first call with empty data writes none either, since the state starts empty.
    if (std::exchange(PerRun<AttributionKitState>().additionalData, data) != data) {
        KitLog::Write("attribution.SetAdditionalData", {ToJsonObject(data)});
    }
}

void AttributionKit::SendEvent(const std::string& name, const KitValues& values) {
    KitLog::Write("attribution.SendEvent", {name, ToJsonObject(values)});
}

void AttributionKit::LogAdRevenue(const AdRevenue& revenue, const KitValues& parameters) {
    KitLog::Write("attribution.LogAdRevenue",
                  {revenue.network, revenue.mediation, revenue.currency, revenue.revenue, ToJsonObject(parameters)});
}

void AttributionKit::LogCallback(const std::string& callbackName, const std::string& text) {
    KitLog::Write("attribution.Callback", {callbackName, text});
}

KitValues AttributionKit::ParseCallbackData(const std::string& text) {
    const Json data = Json::Parse(text, "attribution data");
    KitValues values;
    // Only the top level is split up: a nested object stays one value under its key.
    for (const auto& [key, value] : data.Members()) {
        values.Set(key, value);
    }
    return values;
}

void AttributionKit::ProvideConversionData(std::optional<std::string> conversionData) {
    // Passing no value makes later deliveries call `OnConversionDataFail`. This starts no delivery
    // itself; `Start` does.
    PerRun<AttributionKitState>().conversionData = std::move(conversionData);
}

} // namespace platform
