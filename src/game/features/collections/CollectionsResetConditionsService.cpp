/*
 * Works out from the server's clock when the collections are next to be reset, which is the last
 * second of the current month.
 */
#include "game/features/collections/CollectionsResetConditionsService.h"

#include "engine/core/calendar/DateTime.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

namespace {

/// Its very last second.
DateTime LastDayOfMonth(const DateTime& date) {
    // Going one month on from the first day and one second back copes with months of any length:
    // 10 February 2024 gives 1 February, then 1 March, then 29 February at 23:59:59.
    return DateTime(date.Year(), date.Month(), 1).AddMonths(1).AddSeconds(-1);
}

} // namespace

DESCRIBE(CollectionsResetConditionsService) {
    INJECT(_serverTime);
}

int CollectionsResetConditionsService::GetCurrentTime() const {
    return _serverTime->Time();
}

int CollectionsResetConditionsService::GetNextResetTime() const {
    return ToInt((LastDayOfMonth(_serverTime->GetServerTime()) - DateTime::UnixEpoch()).TotalSeconds());
}

} // namespace game
