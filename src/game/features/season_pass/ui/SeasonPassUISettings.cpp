/*
 * Lists the fields of the season pass icon settings for the type system, with SeasonPassUISettings
 * holding the other two groups.
 */
#include "game/features/season_pass/ui/SeasonPassUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(SeasonPassAccesUISettings) {
    FIELDS(freeIcon, premiumIcon, eliteIcon);
}

DESCRIBE(SeasonPassMenuOfferUISettings) {
    FIELDS(endOfferIcon, engagedOfferIcon);
}

DESCRIBE(SeasonPassUISettings) {
    FIELDS(accesUISettings, seasonPassMenuOfferUISettings);
}

} // namespace game
