/*
 * Turns one evolution id into the contents of its page: names, picture, place among the dots, and
 * the ids of its neighbours. The island and the index are looked up again from the id on each
 * call. Two scales are in play: positions in the island's whole list, used for names and
 * neighbours, and page numbers, which start at evolution_start_index.
 */
#include "game/features/world_map/ui/page/WorldMapEvolutionWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidgetUIModel.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

DESCRIBE(WorldMapEvolutionWidgetUIModel) {
    INJECT(_container, _staticModelProvider, _evolutionUIService);
}

std::string WorldMapEvolutionWidgetUIModel::IslandId() const {
    return Island().id;
}

int WorldMapEvolutionWidgetUIModel::IslandLevels() const {
    // With 6 evolutions and a start index of 1, the island has 5 pages.
    return Island().evolutions.Count() - Island().evolution_start_index;
}

int WorldMapEvolutionWidgetUIModel::PageIndex() const {
    // In an island that starts at 1, evolution 1 is page 0 and evolution 5 is page 4.
    return EvolutionIndex() - Island().evolution_start_index;
}

std::string WorldMapEvolutionWidgetUIModel::IslandName() const {
    return Localization::GetFormatted(LanguageConstants::KEY_WORLD_MAP_ISLAND_PARK_FORMAT,
                                      _evolutionUIService->GetIslandName(Island().index));
}

std::string WorldMapEvolutionWidgetUIModel::EvolutionName() const {
    return _evolutionUIService->GetEvolutionName(IslandId(), EvolutionIndex());
}

Ref<Sprite> WorldMapEvolutionWidgetUIModel::ParkIcon() const {
    return _evolutionUIService->GetIslandIllustration(Island().index);
}

Ref<IWorldMapEvolutionInfoWidgetUIModel> WorldMapEvolutionWidgetUIModel::EvolutionInfoModel() const {
    // The panel's model is tied to the same evolution id as this page.
    return _container->Create<WorldMapEvolutionInfoWidgetUIModel>(_evolutionId);
}

std::string WorldMapEvolutionWidgetUIModel::NextEvolutionId() const {
    return NeighbourId(1);
}

std::string WorldMapEvolutionWidgetUIModel::PrevEvolutionId() const {
    return NeighbourId(-1);
}

const IslandStaticModel& WorldMapEvolutionWidgetUIModel::Island() const {
    return *_staticModelProvider->GetIslandStaticModelFromEvolutionId(_evolutionId);
}

int WorldMapEvolutionWidgetUIModel::EvolutionIndex() const {
    return Island().evolutions.IndexOf(_evolutionId);
}

std::string WorldMapEvolutionWidgetUIModel::NeighbourId(int step) const {
    const List<std::string>& evolutions = Island().evolutions;
    // The count is added before the remainder because in C++ -1 % 6 is -1. With 6 evolutions,
    // stepping back from 0 gives (0 - 1 + 6) % 6 = 5, and stepping on from 5 gives 12 % 6 = 0.
    return evolutions[(EvolutionIndex() + step + evolutions.Count()) % evolutions.Count()];
}

} // namespace game
