/*
 * Supplies the two sprites of a figure, its pedestal and the figure itself, from the research
 * record: the tier picks the pedestal and the record's icon field names the figure.
 */
#include "game/features/figures/ui/FigureEpicResearchUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

DESCRIBE(FigureEpicResearchUIModel) {
    INJECT(_assetProvider);
}

Ref<Sprite> FigureEpicResearchUIModel::BaseIcon() const {
    switch (_research->tier) {
    case PremiumResearchStaticModel::TIER_COLLECTOR:
        return _assetProvider->ProvideResourceByName("figure_pedestal_collector");
    case PremiumResearchStaticModel::TIER_SPECIAL:
        return _assetProvider->ProvideResourceByName("figure_pedestal_special");
    // Every tier other than collector and special stands on the normal pedestal.
    default:
        return _assetProvider->ProvideResourceByName("figure_pedestal_normal");
    }
}

Ref<Sprite> FigureEpicResearchUIModel::FigureIcon() const {
    return _assetProvider->ProvideResourceByName(_research->icon);
}

} // namespace game
