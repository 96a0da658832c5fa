#pragma once

#include "game/base/server/CallBase.h"
#include "platform/device/HttpTransport.h"

namespace game {

class ISecuritySigner;
class IWebCallScheduler;

/// Carries calls to the game server and their replies back.
class IWebCallEngine : public virtual Object {
public:
    virtual void AddNewCall(Ref<CallBase> newCall) = 0;
    virtual void InitEngine() = 0;
    /// Drops every waiting and running call without a word to its caller, and is ready for new ones.
    virtual void Stop() = 0;
    /// True while no queued call waits or runs.
    virtual bool IsLazy() const = 0;
};

/// Sends one queued call at a time as a signed form, and tries three times to get an answer that can be read.
class WebCallJsonEngine : public Component, public IWebCallEngine {
public:
    static void Describe(Type<WebCallJsonEngine>& type);

    void AddNewCall(Ref<CallBase> newCall) override;
    void InitEngine() override;
    void Stop() override;
    bool IsLazy() const override;

protected:
    void OnStart() override { InitEngine(); }

private:
    void DoProcessCall(Ref<CallBase> call);
    Routine RunSendLoop();
    Routine Send(Ref<CallBase> call);
    platform::HttpForm BuildForm(const CallBase& call) const;
    std::string AddressFor(const CallBase& call) const;

    void OnConnectionFailed(CallBase& call, const std::string& text);
    void OnReply(CallBase& call, std::string reply);
    void Conclude(CallBase& call, const std::string& reply);
    void OnGarbledReply(CallBase& call, const std::exception& error, const std::string& reply);
    void OnUnreadableReply(CallBase& call, const std::exception& error, const std::string& reply);
    void OnClientError(CallBase& call, const std::exception& error, const std::string& reply);

    Inject<IWebCallScheduler> _scheduler;
    Inject<ISecuritySigner> signer;
    Inject<CoreServerSettings> settings;
    Inject<IJsonSystem> json;
    Inject<IMessageBusGlobalSubscriber> _messageBus;

    RoutineHandle _sendLoop;
    bool _processingCall = false;
};

} // namespace game
