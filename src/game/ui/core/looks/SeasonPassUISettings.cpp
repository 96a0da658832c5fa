/*
 * Declares the season pass icons in two groups, access levels and menu offers, which
 * `SeasonPassUISettings` holds together.
 */
#include "game/ui/core/looks/SeasonPassUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game::ui {

DESCRIBE(SeasonPassAccesUISettings) {
    FIELDS(freeIcon, premiumIcon, eliteIcon);
}

DESCRIBE(SeasonPassMenuOfferUISettings) {
    FIELDS(endOfferIcon, engagedOfferIcon);
}

DESCRIBE(SeasonPassUISettings) {
    FIELDS(accesUISettings, seasonPassMenuOfferUISettings);
}

} // namespace game::ui
