/*
 * Supplies the parts of the preview model that need full types, and lists the fields that can be
 * filled in from outside.
 */
#include "game/features/world_map/ui/TestWorldEvolutionTrackWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/world_map/ui/WorldMapParts.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(TestWorldEvolutionTrackWidgetUIModel) {
    FIELDS(state, title, goal, multiplier, cost, progress, backgroundColor);
    OPTIONAL_FIELDS(icon);
}

Ref<BrandBonusWidgetUIModel> TestWorldEvolutionTrackWidgetUIModel::BrandBonusModel() const {
    return brandBonusModel;
}

Ref<Sprite> TestWorldEvolutionTrackWidgetUIModel::NextPrestigeIcon() const {
    return icon;
}

Ref<IProgressBarModel> TestWorldEvolutionTrackWidgetUIModel::MoneyProgressBarModel() const {
    // Derives the money from the fraction: a progress of 0.25 and a cost of 200 show 50 of 200.
    return New<ProgressBarUIModel>(progress * cost, cost);
}

} // namespace game
