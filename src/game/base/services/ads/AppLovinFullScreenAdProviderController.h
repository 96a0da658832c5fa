#pragma once

#include "game/base/services/ads/AdInfo.h"
#include "game/base/services/ads/AppLovinAdProviderController.h"

namespace game {

class RestartManager;

/// An ad that covers the screen: the game must not restart behind it, and a failed load is tried again ever later. One
/// that does not come within some seconds has failed.
class AppLovinFullScreenAdProviderController : public AppLovinAdProviderController {
public:
    static void Describe(Type<AppLovinFullScreenAdProviderController>& type);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;

protected:
    AppLovinFullScreenAdProviderController(EAdType type, std::string adUnitId, Component& routineRunner);

    void Load() override;
    void ScheduleReload();

    virtual void OnDisplayed(const AdInfo& ad) { _isOnScreen = true; }
    virtual void OnDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnHidden(const AdInfo& ad) = 0;

    /// After an ad has gone, or has failed to appear.
    void PrepareNextAd();

    Inject<RestartManager> _restartManager;
    int _retryAttempt = 0;

private:
    Routine ReloadAfter(double seconds);
    Routine EndWhenSilent();

    Weak<Component> _routineRunner;
    RoutineHandle _pendingReload;
    RoutineHandle _silenceWatch;
    bool _isOnScreen = false;
};

} // namespace game
