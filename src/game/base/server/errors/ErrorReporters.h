#pragma once

// The two ways of an error to our own server: before the player is known, and after.

#include "game/base/server/CallBase.h"

namespace game {

class BiGameEventUseCases;
class CallFactory;
class IAnalyticsAppsFlyerInfo;

/// Reports an error of a player who has not logged in yet.
class IAnonymousErrorReporter : public virtual Object {
public:
    virtual void ReportError(const std::string& errorMessage, const std::string& stackTrace,
                             const std::string& errorType) = 0;
};

/// Reports an error of a player who has logged in.
class IAuthenticatedErrorReporter : public virtual Object {
public:
    virtual void ReportError(const std::string& errorMessage, const std::string& stackTrace,
                             const std::string& errorType) = 0;
};

/// Sends each error at once, in a call of its own.
class EngineAnonymousErrorReporter : public IAnonymousErrorReporter {
public:
    static void Describe(Type<EngineAnonymousErrorReporter>& type);

    void ReportError(const std::string& errorMessage, const std::string& stackTrace,
                     const std::string& errorType) override;

private:
    Inject<IWebCallEngine> _callEngine;
    Inject<IJsonSystem> _jsonSystem;
    Inject<CallFactory> _callFactory;
};

/// Puts each error into the queue of game events, and tells the crash reporter.
class EngineAuthenticatedErrorReporter : public IAuthenticatedErrorReporter {
public:
    /// An entry of the log, as the crash reporter takes it.
    class EngineLogException : public std::runtime_error {
    public:
        using std::runtime_error::runtime_error;
    };

    static void Describe(Type<EngineAuthenticatedErrorReporter>& type);

    void ReportError(const std::string& errorMessage, const std::string& stackTrace,
                     const std::string& errorType) override;

private:
    Inject<BiGameEventUseCases> _useCases;
};

/// Carries game events without a session, under whatever ids this device has.
class CallSendAnonimousEvents : public CallBase {
public:
    static void Describe(Type<CallSendAnonimousEvents>& type);
    CallSendAnonimousEvents() : CallBase("GameDataEvents/SendEventsAnonymous", Session::None) {}
    void OnInject() override;

private:
    Inject<IAnalyticsAppsFlyerInfo> _attribution;
};

} // namespace game
