/*
 * Keeps the server's clock running between logins by adding the time passed on the device, and
 * announces passing seconds on the bus.
 */
#include "game/base/server/ServerTimeController.h"

#include "game/base/kernel/bus/IMessageBus.h"

namespace game {
namespace {

int DeviceTimestamp() {
    return ToInt(engine::Time::UnixNow());
}

} // namespace

DESCRIBE(ServerTimeController) {
    INJECT(_messageBus);
}

// Both values belong together: with 1000 set at device time 5000, the clock shows 1060 at 5060.
// While both are 0, it shows the device's time.
void ServerTimeController::SetServerReferenceTime(int timestamp) {
    _serverReferenceTime = timestamp;
    _localTimeWhenReferenceSetted = DeviceTimestamp();
}

int ServerTimeController::GetDelta() const {
    return DeviceTimestamp() - _localTimeWhenReferenceSetted;
}

int ServerTimeController::GetHoursDifferenceWithServer() const {
    return TimeSpan::FromSeconds(engine::Time::TimeZoneOffset()).Hours();
}

void ServerTimeController::Tick() {
    if (_timeElapsed < 1) {
        _timeElapsed += engine::Time::DeltaTime();
        return;
    }
    _timeElapsed -= 1;
    _messageBus->Notify(SecondElapsedEvent{.Time = GetServerTimestamp()});
}

} // namespace game
