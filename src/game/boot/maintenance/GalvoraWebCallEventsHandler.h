#pragma once

#include "game/base/server/CallEvents.h"

namespace game {

class GalvoraUISystem;

/// Opens the park's maintenance menu when the server refuses a call for that reason.
class GalvoraWebCallEventsHandler : public IWebCallEngineEventsHandler, public IInitializable {
public:
    static void Describe(Type<GalvoraWebCallEventsHandler>& type);

    void Initialize() override;

    void OnCallStarted(const CallStartedEvent&) override {}
    void OnCallSuccess(const CallSuccessEvent&) override {}
    void OnCallClientError(const CallClientErrorEvent&) override {}
    void OnCallServerError(const CallServerErrorEvent& event) override;

private:
    void Subscribe();

    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
