#pragma once

#include "game/Game.h"

namespace game {

class IAnonymousErrorReporter;
class IAuthenticatedErrorReporter;
class IGameDynamicModel;

/// Takes the entries of the engine's log.
class IErrorCapture : public virtual Object {
public:
    virtual void HandleLog(const std::string& condition, const std::string& stackTrace, LogLevel type) = 0;
};

/// Knows whether the server has recognised the player yet.
class IErrorIdentification : public virtual Object {
public:
    virtual void SetUserAsIdentified() = 0;
    virtual void SetUserAsAnonymous() = 0;
    virtual bool IsUserIdentified() const = 0;
};

/// Reports a plain text the way errors are reported.
class ISendTrace : public virtual Object {
public:
    virtual void SendTrace(const std::string& trace) = 0;
};

/// Passes errors on to the reporter that suits the player, if the server has switched that one on.
class ErrorHandler : public IErrorIdentification, public IErrorCapture, public ISendTrace {
public:
    static void Describe(Type<ErrorHandler>& type);

    void HandleLog(const std::string& condition, const std::string& stackTrace, LogLevel type) override;
    void SendTrace(const std::string& trace) override;

    void SetUserAsIdentified() override { _isUserKnown = true; }
    void SetUserAsAnonymous() override { _isUserKnown = false; }
    bool IsUserIdentified() const override { return _isUserKnown; }

private:
    void Send(const std::string& message, const std::string& stackTrace, const std::string& errorType);
    bool IsSwitchedOn(const std::string& variable, const std::string& fallback) const;

    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<IAnonymousErrorReporter> _anonymousReporter;
    Inject<IAuthenticatedErrorReporter> _authenticatedReporter;
    bool _isUserKnown = false;
};

} // namespace game
