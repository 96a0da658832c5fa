/*
 * Passes on the server's clock, as a timestamp or as a date. Each call reads it afresh, so two
 * calls may differ.
 */
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"

#include "game/base/server/ServerTimeController.h"

namespace game {

DESCRIBE(WeekdayEventsTimeProvider) {
    INJECT(_serverTime);
}

int WeekdayEventsTimeProvider::CurrentTime() const {
    return _serverTime->GetServerTimestamp();
}

DateTime WeekdayEventsTimeProvider::CurrenDateTime() const {
    return _serverTime->GetServerTime();
}

} // namespace game
