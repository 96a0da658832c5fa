#pragma once

#include "game/base/services/analytics/AnalyticsEvents.h"

namespace game {

/// Where the game reports what happens: `_analytics->SendEvent(DesignEvent("AWAKE"))`.
/// The front-end implements it, and so does each provider behind that.
class IAnalyticsProvider : public virtual Object {
public:
    /// With the codes that the geo lookup found.
    virtual void Initialize(const std::string& country, const std::string& continent) = 0;
    virtual void SetUserId(const std::string& userId) = 0;
    virtual void SetCurrencyCode(const std::string& currencyCode) = 0;
    virtual void Pause() = 0;
    virtual void Resume() = 0;

    /// False when the event was not accepted.
    virtual bool SendEvent(const IEvent& event) = 0;

    /// To the attribution service only.
    virtual bool SendEventToAppsflyer(const IEvent& event) = 0;
};

/// Tells this installation's id at the attribution service.
class IAnalyticsAppsFlyerInfo : public virtual Object {
public:
    virtual std::string GetAppsFlyerId() = 0;
};

} // namespace game
