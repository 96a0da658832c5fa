/*
 * Decides whether analytics need consent by looking the two codes up in fixed lists.
 */
#include "game/base/services/consent/AnalyticsConsentRegionCheck.h"

namespace game {

namespace {

const List<std::string> MemberStates{"AT", "BE", "BG", "HR", "CY", "CZ", "DK", "EE", "FI", "FR", "DE", "GR", "HU", "IE",
                                     "IT", "LV", "LT", "LU", "MT", "NL", "PL", "PT", "RO", "SK", "SI", "ES", "SE"};
const List<std::string> EuropeOrUnknown{"EU", "--", "N/A", ""};

} // namespace

bool AnalyticsConsentRegionCheck::CountryRequireConsent(const std::string& countryCode,
                                                        const std::string& continentCode) {
    // Both must match: "EU" with "FR" and "--" with "FR" give true, while "EU" with "CH" and "AS"
    // with "FR" give false.
    return EuropeOrUnknown.Contains(continentCode) && MemberStates.Contains(countryCode);
}

} // namespace game
