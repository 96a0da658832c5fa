#pragma once

#include "game/base/services/ads/AppLovinAdProviderController.h"

namespace game {

class RestartManager;

/// An ad that covers the screen: the game must not restart behind it, and a failed load is tried again ever later.
class AppLovinFullScreenAdProviderController : public AppLovinAdProviderController {
public:
    static void Describe(Type<AppLovinFullScreenAdProviderController>& type);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;

protected:
    AppLovinFullScreenAdProviderController(EAdType type, std::string adUnitId, Component& routineRunner);

    void Load() override;
    void ScheduleReload();

    /// After an ad has gone, or has failed to appear.
    void PrepareNextAd();

    Inject<RestartManager> _restartManager;
    int _retryAttempt = 0;

private:
    Routine ReloadAfter(double seconds);

    Weak<Component> _routineRunner;
    RoutineHandle _pendingReload;
};

} // namespace game
