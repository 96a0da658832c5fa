#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The icons of the HUD's button, by the pass that the player has.
class SeasonPassAccesUISettings : public virtual Object {
public:
    static void Describe(Type<SeasonPassAccesUISettings>& type);

    Ref<Sprite> freeIcon;
    Ref<Sprite> premiumIcon;
    Ref<Sprite> eliteIcon;
};

/// The icons of the pass's offers.
class SeasonPassMenuOfferUISettings : public virtual Object {
public:
    static void Describe(Type<SeasonPassMenuOfferUISettings>& type);

    Ref<Sprite> endOfferIcon;
    Ref<Sprite> engagedOfferIcon;
};

/// The looks of the season pass.
class SeasonPassUISettings : public virtual Object {
public:
    static void Describe(Type<SeasonPassUISettings>& type);

    Ref<SeasonPassAccesUISettings> accesUISettings;
    Ref<SeasonPassMenuOfferUISettings> seasonPassMenuOfferUISettings;
};

} // namespace game
