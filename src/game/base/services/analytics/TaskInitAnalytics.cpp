/*
 * Starts the event and social kits, then leads into the country lookup that initializes the
 * providers.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/analytics/InitializeWithCountry.h"
#include "platform/kits/EventAnalyticsKit.h"
#include "platform/kits/SocialKit.h"

namespace game {

using platform::SocialKit;

/// Starts the analytics kits and, once in a run, the providers.
class TaskInitAnalytics : public Task {
public:
    static void Describe(Type<TaskInitAnalytics>& type);

protected:
    void DoStart() override {
        platform::EventAnalyticsKit::Initialize();
        // A social kit that is already running ends the task here, without another lookup or a
        // second Initialize of the providers.
        if (SocialKit::IsInitialized()) {
            SocialKit::ActivateApp();
            Complete();
        } else {
            SocialKit::Initialize(Action<>(this, &TaskInitAnalytics::OnSocialKitReady).Weakly());
        }
    }

private:
    void OnSocialKitReady() {
        SocialKit::ActivateApp();
        // Completion is left to this call, which finishes the task once the lookup has succeeded
        // or failed.
        InitializeWithCountry(*_geoIp, *_analytics, *this);
    }

    Inject<IAnalyticsProvider> _analytics;
    Inject<ICallGeoIp> _geoIp;
};

DESCRIBE(TaskInitAnalytics) {
    INJECT(_analytics, _geoIp);
}

} // namespace game
