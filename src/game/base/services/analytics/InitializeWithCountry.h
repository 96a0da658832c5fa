#pragma once

namespace game {

class IAnalyticsProvider;
class ICallGeoIp;
class Task;

/// Gives a provider the player's country and completes the task, also when the country cannot be found.
void InitializeWithCountry(ICallGeoIp& geoIp, IAnalyticsProvider& provider, Task& task);

} // namespace game
