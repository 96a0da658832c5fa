/*
 * Looks up the player's country, then initializes the provider and completes the waiting task.
 */
#include "game/base/services/analytics/InitializeWithCountry.h"

#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

namespace {

constexpr const char* UnknownContinent = "--";
constexpr const char* NotAvailable = "N/A";

} // namespace

void InitializeWithCountry(ICallGeoIp& geoIp, IAnalyticsProvider& provider, Task& task) {
    // The provider is held until the answer comes, but the task only weakly, so it may be gone by
    // then.
    const auto finish = [provider = Ref<IAnalyticsProvider>(&provider),
                         task = Weak<Task>(&task)](const std::string& country, const std::string& continent) {
        // Comes before Complete, so whatever waits for the task finds the provider initialized.
        provider->Initialize(country, continent);
        if (task) {
            task->Complete();
        }
    };
    geoIp.Localize(
        Unowned([finish](const GeoIpResult& place) { finish(place.country.value_or(""), UnknownContinent); }),
        Unowned([finish] { finish(NotAvailable, NotAvailable); }));
}

} // namespace game
