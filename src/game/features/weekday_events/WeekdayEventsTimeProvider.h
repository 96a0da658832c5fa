#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

class ServerTimeController;

/// The clock of the weekday events: the server's, in UTC.
class IWeekdayEventsTimeProvider : public virtual Object {
public:
    virtual int CurrentTime() const = 0;
    virtual DateTime CurrenDateTime() const = 0;
};

class WeekdayEventsTimeProvider : public IWeekdayEventsTimeProvider {
public:
    static void Describe(Type<WeekdayEventsTimeProvider>& type);

    int CurrentTime() const override;
    DateTime CurrenDateTime() const override;

private:
    Inject<ServerTimeController> _serverTime;
};

} // namespace game
