/*
 * Lists the fields by which the evolution preview models are described, and defines their longer
 * getters. Each DESCRIBE block belongs to the Describe function that the header declares for that
 * class. Sprites and scene nodes are listed as optional, the rest as plain fields, so a new member
 * of a model needs an entry here too.
 */
#include "previews/features/evolution/ui/EvolutionPreviews.h"

#include "engine/render/sprites/Sprite.h"
#include "game/ui/resources/BasicResourceUIModel.h"

namespace game {

DESCRIBE(TestEvolutionTrackUIModel) {
    FIELDS(state, requirementTitle, requirementGoal, requirementProgress, nextEvolutionCost,
           isLastEvolutionFromCurrentPark);
    OPTIONAL_FIELDS(nextEvolutionIcon);
}

List<Ref<IResourceUIModel>> TestEvolutionTrackUIModel::NextEvolutionCost() const {
    return nextEvolutionCost;
}

Ref<Sprite> TestEvolutionTrackUIModel::NextEvolutionIcon() const {
    return nextEvolutionIcon;
}

DESCRIBE(TestNewRideWidgetUIModel) {
    OPTIONAL_FIELDS(rideDiorama);
}

DESCRIBE(TestNewIslandMenuUIModel) {
    FIELDS(newRideWidgetModels, islandIconBackgroundColor, islandName, evolutionName, lineColors);
    OPTIONAL_FIELDS(islandIcon, islandDiorama, rayFx);
}

Ref<Sprite> TestNewRideWidgetUIModel::RideDiorama() const {
    return rideDiorama;
}

Ref<Sprite> TestNewIslandMenuUIModel::IslandIcon() const {
    return islandIcon;
}

Ref<Sprite> TestNewIslandMenuUIModel::IslandDiorama() const {
    return islandDiorama;
}

// An index outside the list takes the nearest end: with three colours, 5 gives the last and -1 the
// first. The empty case has to be tested first, because the upper bound would then be -1, below
// the lower bound, which std::clamp does not allow. It yields a fully transparent colour.
Color TestNewIslandMenuUIModel::GetLineColor(int lineIndex) const {
    return lineColors.IsEmpty() ? Color{0, 0, 0, 0} : lineColors[std::clamp(lineIndex, 0, lineColors.Count() - 1)];
}

DESCRIBE(TestParkWelcomeMenuUIModel) {
    FIELDS(parkName);
    OPTIONAL_FIELDS(parkIllustration);
}

Ref<Sprite> TestParkWelcomeMenuUIModel::ParkIllustration() const {
    return parkIllustration;
}

} // namespace game
