/*
 * Keeps one running total of seconds in the preferences, and moves preferences and saves by their
 * difference from it.
 */
#include "game/base/server/DeviceRecords.h"

#include "engine/core/calendar/Moments.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Preferences;

constexpr const char* SecondsSetBackKey = "SecondsSetBack";

} // namespace

int DeviceRecords::SecondsSetBack() {
    return Preferences::GetInt(SecondsSetBackKey);
}

void DeviceRecords::Follow(int secondsSetBack) {
    if (const int seconds = secondsSetBack - SecondsSetBack(); seconds != 0) {
        Preferences::SetMomentsBack(seconds);
        Preferences::SetInt(SecondsSetBackKey, secondsSetBack);
    }
}

Json DeviceRecords::InStep(const Json& save) {
    const Json* noted = save.Find("secondsSetBack");
    // With 100 on the device and 60 noted in the save, its times move by 40; a missing note counts
    // as 0.
    return moments::SetBack(save, SecondsSetBack() - (noted && noted->IsNumber() ? noted->AsInt() : 0));
}

} // namespace game
