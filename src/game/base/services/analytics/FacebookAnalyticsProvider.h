#pragma once

#include "game/base/services/analytics/AnalyticsProviderBase.h"

namespace game {

class AnalyticsSettings;

/// Reports purchases, registrations, finished tutorials and begun checkouts to the social network.
class FacebookAnalyticsProvider : public AnalyticsProviderBase {
public:
    static void Describe(Type<FacebookAnalyticsProvider>& type);

    /// False only for a design event.
    bool SendEvent(const IEvent& event) override;

    // `TaskInitAnalytics` starts the kit and reports the activation.
    void OnInitializationFinished() {}
    void RegisterAppActivation() {}

private:
    Inject<AnalyticsSettings> _settings;
};

} // namespace game
