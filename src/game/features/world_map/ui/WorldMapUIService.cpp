/*
 * Answers how far an island has come and words what still keeps an island or an evolution locked.
 * Whether the market has reached the island is asked before its model is used.
 * GetUnlockCondition() works from the far obstacle to the near one: an unreached island first,
 * then the order of evolutions within a reached one. Names come from the evolution service, and
 * the sentences from localized formats.
 */
#include "game/features/world_map/ui/WorldMapUIService.h"

#include "engine/core/locale/Localization.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

BIND_UI_SERVICE(IWorldMapUIService, WorldMapUIService);

DESCRIBE(WorldMapUIService) {
    INJECT(_marketSystem, _staticModelProvider, _evolutionUIService);
}

float WorldMapUIService::GetLastEvolutionProgress(const std::string& islandId) const {
    // An island not yet reached counts as 0, and its model is not asked for.
    return _marketSystem->HasReachedIsland(islandId)
               ? _marketSystem->GetIslandModel(islandId)->CalculateIslandProgress()
               : 0;
}

std::string WorldMapUIService::GetUnlockCondition(const std::string& islandId, const std::string& evolutionId) const {
    const std::string islandName = _evolutionUIService->GetIslandName(islandId);
    if (!_marketSystem->HasReachedIsland(islandId)) {
        const IslandStaticModel& island = *_staticModelProvider->GetIslandStaticModel(islandId);
        // Relies on an island before this one, so the first island has to count as reached.
        const std::string previousId = _evolutionUIService->GetIslandId(island.index - 1);
        // The order matters: the model of the previous island is fetched only if that island has
        // been reached. When its last evolution is reached too, the concrete cost is shown;
        // otherwise the text names the island to finish first.
        return _marketSystem->HasReachedIsland(previousId) &&
                       _marketSystem->GetIslandModel(previousId)->LastEvolutionReached()
                   ? GetUnlockCost(island)
                   : Localization::GetFormatted(LanguageConstants::KEY_WORLD_ISLAND_LOCKED_FORMAT,
                                                _evolutionUIService->GetIslandName(previousId), islandName);
    }
    const Ref<MarketEvolutionModel> evolution = _staticModelProvider->GetMarketEvolutionFor(evolutionId);
    // With the island at evolution 2, evolution 3 is next and gets this text. Evolution 4 falls
    // through to the text below, which names evolution 3 as the one to reach first.
    if (evolution->evolutionIndex == _marketSystem->GetIslandModel(islandId)->evolution + 1) {
        return Localization::GetFormatted(LanguageConstants::KEY_WORLD_EVOLUTION_ELSEWHERE_FORMAT, islandName);
    }
    return Localization::GetFormatted(LanguageConstants::KEY_WORLD_EVOLUTION_LOCKED_FORMAT,
                                      _evolutionUIService->GetEvolutionName(islandId, evolution->evolutionIndex - 1),
                                      islandName);
}

std::string WorldMapUIService::GetUnlockCost(const IslandStaticModel& island) const {
    // What remains of the first unlock parameter without its prefix is the key of the ride's name
    // in the shops sheet. Just the first parameter, goal and cost enter the text, so an island
    // needs at least one of each.
    const std::string ride = Replace(island.unlock_parameters.First(), QuestConstants::REACHLEVEL_PREFIX, "");
    // The arguments must keep the order the format expects: island, ride, level goal, price and
    // the island before it.
    return Localization::GetFormatted(
        "UI_WORLD_ISLAND_NEEDS_FORMAT", _evolutionUIService->GetIslandName(island.id),
        Localization::Get(ride, LanguageConstants::SHEET_SHOPS), island.unlock_goals.First(),
        NumberUtils::ToReadableValue(_marketSystem->GetIslandParkCost(island.index).First().Amount),
        _evolutionUIService->GetIslandName(island.index - 1));
}

} // namespace game
