/*
 * Declares the listener that follows calls from start to outcome. Initialize has to run once
 * before anything is reported; from then on the bus drives the handlers.
 */
#pragma once

#include "game/base/server/CallEvents.h"

namespace game {

class IAssertionSystem;

/// Reports every stage of every call to analytics, with the session token masked.
class WebCallJsonEngineEventsHandler : public IWebCallEngineEventsHandler, public IInitializable {
public:
    static void Describe(Type<WebCallJsonEngineEventsHandler>& type);

    void Initialize() override;

    void OnCallStarted(const CallStartedEvent& event) override;
    void OnCallSuccess(const CallSuccessEvent& event) override;
    void OnCallClientError(const CallClientErrorEvent& event) override;
    void OnCallServerError(const CallServerErrorEvent& event) override;
    // Not part of the handler interface, unlike the four above, so it is reached through the bus
    // or this class.
    void OnCallProxyError(const CallProxyErrorEvent& event);

private:
    void Subscribe();
    void OnConnectionError(const CallBase& call);
    void OnRefusal(const CallServerErrorEvent& event);
    // The outcome holds only the categories below "Server" and "Calls", which are added on the
    // way.
    void ReportReply(const std::string& name, const std::string& reply, const List<std::string>& outcome);

    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IAssertionSystem> _assertionSystem;
    Inject<CoreServerSettings> _settings;
};

} // namespace game
