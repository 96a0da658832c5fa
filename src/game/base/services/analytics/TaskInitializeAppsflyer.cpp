#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"

namespace game {

namespace {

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
