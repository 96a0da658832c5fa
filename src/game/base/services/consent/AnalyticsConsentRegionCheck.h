#pragma once

#include "game/Game.h"

namespace game {

/// Knows where analytics need the player's consent: in the European Union.
struct AnalyticsConsentRegionCheck {
    /// When the continent is not known ("--", "N/A" or empty), the country alone decides.
    static bool CountryRequireConsent(const std::string& countryCode, const std::string& continentCode);
};

} // namespace game
