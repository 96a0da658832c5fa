#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/kits/EventAnalyticsKit.h"
#include "platform/kits/SocialKit.h"

namespace game {

namespace {

using platform::SocialKit;

constexpr const char* UnknownContinent = "--";

constexpr const char* NotAvailable = "N/A";

/// Gives a provider the player's country and completes the task, also when the country cannot be found.
void InitializeWithCountry(ICallGeoIp& geoIp, IAnalyticsProvider& provider, Task& task) {
    const auto finish = [provider = Ref<IAnalyticsProvider>(&provider),
                         task = Weak<Task>(&task)](const std::string& country, const std::string& continent) {
        provider->Initialize(country, continent);
        if (task) {
            task->Complete();
        }
    };
    geoIp.Localize(
        Unowned([finish](const GeoIpResult& place) { finish(place.country.value_or(""), UnknownContinent); }),
        Unowned([finish] { finish(NotAvailable, NotAvailable); }));
}

} // namespace

/// Starts the analytics kits and, once in a run, the providers.
class TaskInitAnalytics : public Task {
public:
    static void Describe(Type<TaskInitAnalytics>& type);

protected:
    void DoStart() override {
        platform::EventAnalyticsKit::Initialize();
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
        InitializeWithCountry(*_geoIp, *_analytics, *this);
    }

    Inject<IAnalyticsProvider> _analytics;
    Inject<ICallGeoIp> _geoIp;
};

DESCRIBE(TaskInitAnalytics) {
    INJECT(_analytics, _geoIp);
}

} // namespace game
