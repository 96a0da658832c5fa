/*
 * Describes the track model's fields and defines its getters for the brand bonus, the icon and the
 * money bar, the last being worked out from progress and cost.
 */
#include "previews/features/world_map/ui/WorldMapPreviews.h"

#include "engine/render/sprites/Sprite.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(TestWorldEvolutionTrackWidgetUIModel) {
    FIELDS(state, title, goal, multiplier, cost, progress, backgroundColor);
    OPTIONAL_FIELDS(icon);
}

Ref<IBrandBonusWidgetUIModel> TestWorldEvolutionTrackWidgetUIModel::BrandBonusModel() const {
    return brandBonusModel;
}

Ref<Sprite> TestWorldEvolutionTrackWidgetUIModel::NextPrestigeIcon() const {
    return icon;
}

Ref<IProgressBarLabelModel> TestWorldEvolutionTrackWidgetUIModel::MoneyProgressBarModel() const {
    // Turns the fraction into money: progress 0.25 with cost 200 gives a bar of 50 out of 200. A
    // new bar is built on every call, so later changes to the fields show up on the next one.
    return New<ProgressBarUIModel>(progress * cost, cost);
}

} // namespace game
