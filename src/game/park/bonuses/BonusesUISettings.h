#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The icon of one bonus.
class BonusUISettings : public virtual Object {
public:
    static void Describe(Type<BonusUISettings>& type);

    std::string id;
    Ref<Sprite> icon;
};

/// The looks of the bonuses.
class BonusesUISettings : public virtual Object {
public:
    static void Describe(Type<BonusesUISettings>& type);

    /// The first match, or nothing.
    Ref<BonusUISettings> GetSettings(const std::string& bonusId) const;

    Array<Ref<BonusUISettings>> resourceSettings;
};

} // namespace game
