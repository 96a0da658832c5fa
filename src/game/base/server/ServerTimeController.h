#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/base/kernel/time/ITimeProvider.h"

namespace game {

class IMessageBusGlobalSubscriber;

/// The clock of all timed content: the server's time at login, plus what has passed on the device since.
class ServerTimeController : public ITickable, public ITimeProvider {
public:
    /// Published once for every second of play.
    struct SecondElapsedEvent {
        int Time = 0;
    };

    static void Describe(Type<ServerTimeController>& type);

    int ServerReferenceTime() const { return _serverReferenceTime; }
    void SetServerReferenceTime(int timestamp);

    /// Whole seconds since 1970 in UTC. Before the first login, the device's.
    int GetServerTimestamp() const { return _serverReferenceTime + GetDelta(); }
    int Time() const override { return GetServerTimestamp(); }
    DateTime GetServerTime() const { return DateTime::FromUnixSeconds(GetServerTimestamp()); }

    /// The seconds since the reference was set.
    int GetDelta() const;

    /// The device's time zone in whole hours, cut toward zero.
    int GetHoursDifferenceWithServer() const;

    void Tick() override;

private:
    Inject<IMessageBusGlobalSubscriber> _messageBus;
    int _serverReferenceTime = 0;
    int _localTimeWhenReferenceSetted = 0;
    float _timeElapsed = 0;
};

} // namespace game
