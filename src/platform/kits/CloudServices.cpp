/*
 * Records usage and crash reports as lines in the `KitLog`, with the call's name first and its
 * arguments after it. The methods that report keep nothing in the object, so they work in any
 * order. `CheckDependencies` is the one that answers, through work posted to the engine.
 */
#include "platform/kits/CloudServices.h"

#include "engine/core/Engine.h"
#include "platform/kits/KitLog.h"

namespace platform {

CloudServices& CloudServices::Default() {
    return engine::PerRun<CloudServices>();
}

void CloudServices::CheckDependencies(const engine::Action<Status>& onChecked) {
    KitLog::Write("cloud.CheckDependencies");
    // `status` is read when the posted work runs, so a change made after the call still shows in
    // the answer.
    engine::Engine::Current().Post([this, onChecked] { onChecked(status); });
}

void CloudServices::SetCollectionEnabled(bool isEnabled) {
    KitLog::Write("cloud.SetCollectionEnabled", {isEnabled});
}

void CloudServices::SetUserId(const std::string& userId) {
    KitLog::Write("cloud.SetUserId", {userId});
}

void CloudServices::SetUserProperty(const std::string& name, const std::string& value) {
    KitLog::Write("cloud.SetUserProperty", {name, value});
}

void CloudServices::LogEvent(const std::string& name) {
    KitLog::Write("cloud.LogEvent", {name});
}

void CloudServices::SetUncaughtExceptionsFatal(bool areFatal) {
    KitLog::Write("cloud.SetUncaughtExceptionsFatal", {areFatal});
}

void CloudServices::SetCrashKey(const std::string& key, const std::string& value) {
    KitLog::Write("cloud.SetCrashKey", {key, value});
}

void CloudServices::LogException(const std::exception& error) {
    KitLog::Write("cloud.LogException", {error.what()});
}

} // namespace platform
