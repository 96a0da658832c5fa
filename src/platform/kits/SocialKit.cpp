/*
 * Writes app events and purchases to the log, while one per-run state holds the flags that the
 * static methods share. Initialising sets a flag for `IsInitialized`, which the logging methods do
 * not check.
 */
#include "platform/kits/SocialKit.h"

#include "engine/core/Engine.h"

namespace platform {

using namespace engine;

namespace {

struct SocialKitState {
    bool isInitialized = false;
    bool isFailing = false;
};

// Called before the log is written, so that a failing call leaves no entry.
void ThrowIfFailing() {
    if (PerRun<SocialKitState>().isFailing) {
        throw Error("The social kit cannot log events");
    }
}

} // namespace

void SocialKit::Initialize(const Action<>& onDone) {
    Engine::Current().Post([onDone] {
        PerRun<SocialKitState>().isInitialized = true;
        onDone();
    });
}

bool SocialKit::IsInitialized() {
    return PerRun<SocialKitState>().isInitialized;
}

void SocialKit::ActivateApp() {
    KitLog::Write("social.ActivateApp");
}

void SocialKit::LogAppEvent(const std::string& name, std::optional<float> valueToSum, const KitValues& parameters) {
    ThrowIfFailing();
    // A missing value is logged as a default `Json`, which keeps the parameters in third place.
    KitLog::Write("social.LogAppEvent", {name, valueToSum ? Json(*valueToSum) : Json(), ToJsonObject(parameters)});
}

void SocialKit::LogPurchase(float price, const std::string& currency, const KitValues& parameters) {
    ThrowIfFailing();
    KitLog::Write("social.LogPurchase", {price, currency, ToJsonObject(parameters)});
}

void SocialKit::SetIsFailing(bool isFailing) {
    PerRun<SocialKitState>().isFailing = isFailing;
}

} // namespace platform
