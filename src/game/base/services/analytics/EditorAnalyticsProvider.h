#pragma once

#include "game/base/services/analytics/AnalyticsProviderBase.h"

namespace game {

/// Writes analytics to the log, for developers.
class EditorAnalyticsProvider : public AnalyticsProviderBase {
public:
    void Initialize(const std::string& country, const std::string& continent) override;

    /// False for a kind of record that it does not know.
    bool SendEvent(const IEvent& event) override;
    bool SendEventToAppsflyer(const IEvent& event) override;
};

} // namespace game
