#pragma once

#include "engine/scene/Scene.h"
#include "game/base/server/CallBase.h"

namespace game {

class IAnalyticsProvider;

/// Asks the server whether to request the tracking authorisation, and whether to explain it first.
class CallAdvertisingTrackingRequest : public CallBase {
public:
    static void Describe(Type<CallAdvertisingTrackingRequest>& type);
    CallAdvertisingTrackingRequest() : CallBase("Config/AdvertisingTrackingRequest", Session::None) {}

    bool showPrevious = false;
    bool isEnabled = false;
};

/// Decides whether to explain ad tracking. This platform asks for no such authorisation, so it never does.
class IdfaSystem : public virtual Object {
public:
    static void Describe(Type<IdfaSystem>& type);

    void InjectDependencies(IAnalyticsProvider& analytics);
    bool ShouldShowMenu() const { return false; }
    void ShowMenu(bool showPrevious, const Action<>& callback) { callback(); }
    void OnMenuOk();

    bool AdvertisingTrackingEnabled = true;
    bool AdvertisingTrackingPending = false;

private:
    Inject<IAnalyticsProvider> _analytics;
    Action<> _onCompleted;
};

/// Binds the tracking prompt.
class IdfaInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
