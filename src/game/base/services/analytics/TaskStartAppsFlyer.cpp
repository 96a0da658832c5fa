/*
 * Starts the attribution SDK and completes within the same call, so the task does not wait for
 * anything the SDK goes on to do.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"

namespace game {

/// Lets the attribution kit begin to report.
class TaskStartAppsFlyer : public Task {
public:
    static void Describe(Type<TaskStartAppsFlyer>& type);

protected:
    void DoStart() override {
        _appsFlyer->StartSdk();
        Complete();
    }

private:
    Inject<AppsFlyerAnalyticsProvider> _appsFlyer;
};

DESCRIBE(TaskStartAppsFlyer) {
    INJECT(_appsFlyer);
}

} // namespace game
