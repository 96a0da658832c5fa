/*
 * Turns a server's maintenance error into the maintenance menu by listening to call errors on the
 * global message bus.
 */
#include "game/boot/maintenance/GalvoraWebCallEventsHandler.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(GalvoraWebCallEventsHandler) {
    INJECT(_messageBus, _uiSystem);
}

void GalvoraWebCallEventsHandler::Initialize() {
    Subscribe();
    // Clearing the bus calls for a new subscription, or later maintenance errors would not reach
    // this handler.
    _messageBus->Cleared().Add({this, &GalvoraWebCallEventsHandler::Subscribe});
}

void GalvoraWebCallEventsHandler::Subscribe() {
    _messageBus->SubscribeToGlobalBus<CallServerErrorEvent>({this, &GalvoraWebCallEventsHandler::OnCallServerError});
}

void GalvoraWebCallEventsHandler::OnCallServerError(const CallServerErrorEvent& event) {
    if (event.ErrorCode == ErrorCodes::ServerUnderMaintenance) {
        _uiSystem->ShowMaintenanceMenu();
    }
}

} // namespace game
