#pragma once

#include "game/base/services/analytics/AnalyticsProviderBase.h"

namespace game {

/// Reports a few families of design events to the app analytics, passes on the player's consent, and tags crash
/// reports.
class FirebaseAnalyticsProvider : public AnalyticsProviderBase {
public:
    /// An event is reported when it has categories, and the first of them or its name is among these.
    static constexpr std::array AVAILABLE_METRICS_TO_SEND{"Progress", "SpendHC", "SHOP",   "ShowAd",
                                                          "Event",    "Season",  "Quests", "GainHC"};

    void Initialize(const std::string& country, const std::string& continent) override;
    bool IsInitialized() const { return _isInitialized; }
    void SetUserId(const std::string& userId) override;

    /// False before `Initialize`, and for a design event that is not reported.
    bool SendEvent(const IEvent& event) override;

private:
    bool _isInitialized = false;
};

} // namespace game
