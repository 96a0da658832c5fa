/*
 * Looks up the localised name and description of a kind of bonus. An entry, found by its bonusId,
 * holds both text keys and the sheet they are read from.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesUISettings.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(PremiumBonusUISettings) {
    FIELDS(bonusId, nameLocalizationKey, descriptionLocalizationKey, languagesSheet, bonusIcon, statIcon);
}

DESCRIBE(PremiumBonusesUISettings) {
    FIELDS(premiumBonusSettings);
}

Ref<PremiumBonusUISettings> PremiumBonusesUISettings::GetSettings(const std::string& bonusId) const {
    return premiumBonusSettings.FindOrDefault([&](const auto& entry) { return entry->bonusId == bonusId; });
}

std::string PremiumBonusesUISettings::GetName(const std::string& bonusId) const {
    // Each kind that a menu shows needs an entry in the settings, because the result is
    // dereferenced directly. The same goes for the description and the icons.
    const Ref<PremiumBonusUISettings> settings = GetSettings(bonusId);
    return Localization::Get(settings->nameLocalizationKey, settings->languagesSheet);
}

std::string PremiumBonusesUISettings::GetDescription(const std::string& bonusId) const {
    const Ref<PremiumBonusUISettings> settings = GetSettings(bonusId);
    return Localization::Get(settings->descriptionLocalizationKey, settings->languagesSheet);
}

} // namespace game
