#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The texts and icons of one premium bonus.
class PremiumBonusUISettings : public virtual Object {
public:
    static void Describe(Type<PremiumBonusUISettings>& type);

    std::string bonusId;
    std::string nameLocalizationKey;
    std::string descriptionLocalizationKey;
    std::string languagesSheet; ///< The table of both keys.
    Ref<Sprite> bonusIcon;
    Ref<Sprite> statIcon;
};

/// The looks of the premium bonuses.
class PremiumBonusesUISettings : public virtual Object {
public:
    static void Describe(Type<PremiumBonusesUISettings>& type);

    /// The first match, or nothing.
    Ref<PremiumBonusUISettings> GetSettings(const std::string& bonusId) const;

    Ref<Sprite> GetBonusIcon(const std::string& bonusId) const { return GetSettings(bonusId)->bonusIcon; }
    Ref<Sprite> GetStatIcon(const std::string& bonusId) const { return GetSettings(bonusId)->statIcon; }
    std::string GetName(const std::string& bonusId) const;
    std::string GetDescription(const std::string& bonusId) const;

    Array<Ref<PremiumBonusUISettings>> premiumBonusSettings;
};

} // namespace game
