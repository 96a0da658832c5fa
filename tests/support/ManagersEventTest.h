/*
 * Lets a test play while a managers event runs on the local server. The fixture launches the game,
 * makes the events available in the park and then has the server start one through a cheat call. A
 * relaunch makes the events available again, but does not force the event a second time.
 */
#pragma once

#include "backend/LocalServer.h"
#include "game/base/server/CallFactory.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "support/ManagersEvent.h"
#include "support/StoreTest.h"

namespace support {

/// Has the server run the managers event, from now or after a countdown.
inline void ForceManagersEvent(drive::Driver& player, int countdownSeconds, int playSeconds) {
    player.Server().Server().Settings().allowsCheats = true;
    const int now = engine::ToInt(engine::Time::UnixNow()) - 1;
    const auto call = drive::ParkProbe::Service<game::CallFactory>()->Create<game::CallForceTestWeekdayEvent>();
    call->SetEvent("MANAGERS_ONCE", "MANAGERS_EVENT");
    // At a clock of 1001, a countdown of 60 and a play time of 600 give 1000, 1060 and 1660. With
    // no countdown, the second time is already one second past.
    call->SetTimestamps(now, now + countdownSeconds, now + countdownSeconds + playSeconds);
    call->Call({}, {});
    player.Wait(0.3);

    // The wait above gives the call time to be answered before the system starts anew.
    drive::ParkProbe::Service<game::IWeekdayEventsSystem>()->Initialize();
    player.Wait(0.3);
}

/// The fixture of tests that play while a managers event runs.
class ManagersEventTest : public StoreTest {
protected:
    static constexpr double VideoSeconds = 18;

    void SetUp() override {
        Launch();
        AllowManagersEvents();
        ForceManagersEvent();
        player->Wait(1);
    }

    void ForceManagersEvent(int countdownSeconds = 0, int playSeconds = 3 * 24 * 3600) {
        // The qualifier is needed, because inside the class the plain name finds only this member.
        support::ForceManagersEvent(*player, countdownSeconds, playSeconds);
    }

    void RelaunchIntoTheEvent(double secondsLater = 5) {
        Relaunch(secondsLater);
        AllowManagersEvents();
        player->Wait(2);
        for (int menus = 0; menus < 8 && !player->Menus().IsEmpty(); ++menus) {
            player->Back();
            player->Wait(1.5);
        }
    }
};

} // namespace support
