#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

class CallFactory;
class IMessageBus;
class MarketSystem;
class ParkActivity;
class RotatingEventsService;
class RotatingEventsUIService;
class SaveSystem;
class ServerTimeController;

/// Keeps a park that stays open in the server's calendar. What a login brings, the day's prize and the next rotating
/// event, is also asked for when a new day (UTC) begins, and once the end of an event has been seen.
class ServerCalendar : public virtual Object {
public:
    static void Describe(Type<ServerCalendar>& type);

protected:
    void OnInject() override;

private:
    void OnSecondElapsed();
    bool IsOutOfDate() const;
    void Ask();

    /// The island of the ended event goes with it.
    void TakeUpNextEvent();

    Inject<CallFactory> _callFactory;
    Inject<IMessageBus> _messageBus;
    Inject<MarketSystem> _marketSystem;
    Inject<ParkActivity> _parkActivity;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<RotatingEventsUIService> _rotatingEventsUI;
    Inject<SaveSystem> _saveSystem;
    Inject<ServerTimeController> _serverTime;

    DateTime _day; ///< Whose prizes are here.
    int _nextTryTimestamp = 0;
};

/// Binds the calendar.
struct ServerCalendarInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
