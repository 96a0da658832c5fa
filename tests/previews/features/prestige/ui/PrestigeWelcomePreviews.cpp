/*
 * Lists the welcome menu model's fields by name and defines its three sprite getters, here where
 * Sprite.h is included.
 */
#include "previews/features/prestige/ui/PrestigeWelcomePreviews.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(TestPrestigeWelcomeMenuUIModel) {
    FIELDS(evolutionName, multiplierAmount, parkName, newRideName, state);
    // The icons are listed as optional, apart from the texts, multiplier and state above.
    OPTIONAL_FIELDS(evolutionIcon, islandIcon, dioramaIcon);
}

Ref<Sprite> TestPrestigeWelcomeMenuUIModel::EvolutionIcon() const {
    return evolutionIcon;
}

Ref<Sprite> TestPrestigeWelcomeMenuUIModel::IslandIcon() const {
    return islandIcon;
}

Ref<Sprite> TestPrestigeWelcomeMenuUIModel::DioramaIcon() const {
    return dioramaIcon;
}

} // namespace game
