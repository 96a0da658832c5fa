/*
 * Keeps a list of the flags used today; a flag counts as enabled until it is on that list. Tick
 * empties the list when the day is over, and the saved record carries the list together with the
 * day it belongs to.
 */
#include "game/base/services/daily/DailyFlagsService.h"

#include "game/base/server/ServerTimeController.h"
#include "game/base/services/daily/LocalDay.h"

namespace game {

DESCRIBE(DailyFlagsPersistentModel) {
    FIELDS(dailyFlags, dayStart);
}

DESCRIBE(DailyFlagsService) {
    INJECT(_serverTime, _eventsEmitter);
}

void DailyFlagsService::Initialize() {
    _usedFlags.Clear();
    _dayStart = StartOfLocalDay(_serverTime->GetServerTimestamp());
}

void DailyFlagsService::Tick(float deltaTime) {
    if (TimeToNextDay() >= 0) {
        return;
    }
    _usedFlags.Clear();
    // Moves on by one day per call. The day is advanced before the event is sent, so listeners
    // already see the new day and enabled flags.
    _dayStart += TimeUtils::SECONDS_IN_DAY;
    _eventsEmitter->OnDailyFlagsReset();
}

void DailyFlagsService::Dispose() {
    _usedFlags.Clear();
}

bool DailyFlagsService::IsFlagEnabled(const std::string& flagId) const {
    return !_usedFlags.Contains(flagId);
}

void DailyFlagsService::SetFlagDisabled(const std::string& flagId) {
    _usedFlags.Add(flagId);
}

int DailyFlagsService::TimeToNextDay() const {
    return SecondsLeftOfDay(_dayStart, _serverTime->GetServerTimestamp());
}

Ref<DailyFlagsPersistentModel> DailyFlagsService::GeneratePersistentData() const {
    const auto record = New<DailyFlagsPersistentModel>();
    record->dailyFlags = _usedFlags;
    record->dayStart = _dayStart;
    return record;
}

void DailyFlagsService::LoadPersistentData(const Ref<DailyFlagsPersistentModel>& record) {
    if (!record) {
        return;
    }
    _usedFlags = record->dailyFlags;
    // Without a saved day, the loaded flags count for the day set by Initialize.
    if (record->dayStart > 0) {
        // However long ago the save was written, one change of day brings it up to today.
        const int yesterday = StartOfLocalDay(_serverTime->GetServerTimestamp()) - TimeUtils::SECONDS_IN_DAY;
        // A save five days old is raised to yesterday, and the next Tick clears its flags and
        // arrives at today. A save from today keeps its day and its flags.
        _dayStart = std::max(record->dayStart, yesterday);
    }
}

} // namespace game
