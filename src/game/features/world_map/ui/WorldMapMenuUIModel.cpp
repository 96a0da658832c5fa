/*
 * Builds the models of the map's surrounding widgets and looks up how a new island is presented.
 * Colours come from the settings of the new island menu, while the sprites and the name come from
 * the evolution service. Nothing is stored between calls: nested models are created anew through
 * the container, so a caller that needs the same one twice has to keep it.
 */
#include "game/features/world_map/ui/WorldMapMenuUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/evolution/ui/NewIslandMenuUISettings.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"
#include "game/features/world_map/ui/page/IslandCompletedRewardInfoPopup.h"

namespace game {

DESCRIBE(WorldMapMenuUIModel) {
    INJECT(_container, _settings, _evolutionUIService);
}

Ref<IBrandBonusWidgetUIModel> WorldMapMenuUIModel::BrandBonusModel() const {
    return _container->Create<BrandBonusWidgetUIModel>();
}

Ref<IWorldMapIslandsWidgetUIModel> WorldMapMenuUIModel::IslandsModel() const {
    return _container->Create<WorldMapIslandsWidgetUIModel>();
}

Color WorldMapMenuUIModel::GetNewIslandBackgroundColor(const std::string& islandId) const {
    // The settings are used without a check, here and in the two methods below, so an island shown
    // in the window must have an entry.
    return _settings->GetIslandSettings(islandId)->panelColor;
}

Color WorldMapMenuUIModel::GetNewIslandGradientColor(const std::string& islandId) const {
    return _settings->GetIslandSettings(islandId)->gradientColor;
}

Color WorldMapMenuUIModel::GetNewIslandIconBackgroundColor(const std::string& islandId) const {
    // Mind the names: the setting backgroundColor belongs behind the icon, while the window's own
    // background takes panelColor.
    return _settings->GetIslandSettings(islandId)->backgroundColor;
}

Ref<Sprite> WorldMapMenuUIModel::GetNewIslandIcon(const std::string& islandId) const {
    return _evolutionUIService->GetIslandIcon(islandId);
}

Ref<Sprite> WorldMapMenuUIModel::GetNewIslandIllustration(const std::string& islandId) const {
    return _evolutionUIService->GetIslandIllustration(islandId);
}

std::string WorldMapMenuUIModel::GetNewIslandName(const std::string& islandId) const {
    return _evolutionUIService->GetIslandName(islandId);
}

Ref<IIslandCompletedRewardInfoPopupModel> WorldMapMenuUIModel::GetRewardInfoModel(const std::string& islandId) const {
    // The island id goes along as an argument of the new model, while the two widget models above
    // are created without one.
    return _container->Create<IslandCompletedRewardInfoPopupModel>(islandId);
}

} // namespace game
