#pragma once

#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

/// A provider behind the front-end. It overrides only what its service has a use for.
class AnalyticsProviderBase : public IAnalyticsProvider {
public:
    void Initialize(const std::string& country, const std::string& continent) override {}
    void SetUserId(const std::string& userId) override {}
    void SetCurrencyCode(const std::string& currencyCode) override {}
    void Pause() override {}
    void Resume() override {}
    bool SendEventToAppsflyer(const IEvent& event) override { return false; }
};

} // namespace game
