#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class ErrorHandler;

/// Hands the engine's log to the `ErrorHandler` while it is enabled.
class ErrorCaptureManager : public Component {
public:
    static void Describe(Type<ErrorCaptureManager>& type);

    void HandleEngineLog(LogLevel type, const std::string& condition, const std::string& stackTrace);
    void NotifyUserIdentified();
    void NotifyUserAnonymous();

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    bool HasUserIdentification() const;

    Inject<ErrorHandler> _errorHandler;
    bool _isReporting = false;
};

/// Binds the error handler and its two reporters.
class ErrorModuleInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
