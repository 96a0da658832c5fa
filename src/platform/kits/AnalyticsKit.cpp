/*
 * Writes events and consent choices to the `KitLog`, with a switch, kept per run, that makes event
 * logging fail on demand.
 */
#include "platform/kits/AnalyticsKit.h"

#include "engine/core/Engine.h"

namespace platform {

using namespace engine;

namespace {

struct AnalyticsKitState {
    bool isFailing = false;
};

} // namespace

void AnalyticsKit::LogEvent(const std::string& name, const KitValues& parameters) {
    // The check comes before the write, so a failed event leaves no entry. `SetConsent` does not
    // look at the switch.
    if (PerRun<AnalyticsKitState>().isFailing) {
        throw Error("The analytics kit cannot log \"{}\"", name);
    }
    KitLog::Write("analytics.LogEvent", {name, ToJsonObject(parameters)});
}

void AnalyticsKit::SetConsent(Consent purpose, bool isGranted) {
    KitLog::Write("analytics.SetConsent", {EnumName(purpose), isGranted});
}

void AnalyticsKit::SetIsFailing(bool isFailing) {
    PerRun<AnalyticsKitState>().isFailing = isFailing;
}

} // namespace platform
