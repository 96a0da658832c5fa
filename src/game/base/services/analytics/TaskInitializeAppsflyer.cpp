/*
 * Runs `InitializeWithCountry` as a task, handing it the geo-IP service, the attribution provider
 * and the task itself; `DoStart` does not call `Complete` on its own.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/analytics/InitializeWithCountry.h"

namespace game {

/// Prepares the attribution kit.
class TaskInitializeAppsflyer : public Task {
public:
    static void Describe(Type<TaskInitializeAppsflyer>& type);

protected:
    void DoStart() override { InitializeWithCountry(*_geoIp, *_appsFlyer, *this); }

private:
    Inject<AppsFlyerAnalyticsProvider> _appsFlyer;
    Inject<ICallGeoIp> _geoIp;
};

DESCRIBE(TaskInitializeAppsflyer) {
    INJECT(_appsFlyer, _geoIp);
}

} // namespace game
