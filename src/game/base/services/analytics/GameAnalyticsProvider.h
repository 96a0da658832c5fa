#pragma once

#include "game/base/services/analytics/AnalyticsProviderBase.h"

namespace game {

class AnalyticsSettings;

/// Reports to the event analytics, which alone hear of progress, milestones, errors and videos.
class GameAnalyticsProvider : public AnalyticsProviderBase {
public:
    static void Describe(Type<GameAnalyticsProvider>& type);

    void Initialize(const std::string& country, const std::string& continent) override;

    /// False only for a progression whose status is unknown.
    bool SendEvent(const IEvent& event) override;

private:
    Inject<AnalyticsSettings> _settings;
};

/// Starts the event analytics from a scene.
class GameAnalyticsInitializer : public Component {
protected:
    void OnStart() override;
};

} // namespace game
