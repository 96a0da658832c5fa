/*
 * Lists the saved fields of generators and islands, and builds islands from two sources: the
 * static tables for a fresh one, or a save of the older one-island format. A fresh island gets its
 * zones through `GetOrAddZone`, while a converted one takes over the old zones as they are.
 */
#include "game/boot/saves/IslandSaveModel.h"

#include "game/boot/saves/GeneratorSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/features/prestige/PrestigeModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

// A field added to the class must be added here too, or it is left out of the save.
DESCRIBE(GeneratorSaveModel) {
    FIELDS(id, templateId, level, productIndex, employeesBought, employeesGifted, speedMultiplier, costMultiplier,
           productionMultiplier, speedLevel, maxPeopleInQueue, camerasBought, securityBought, isVaultFull, vaultSeconds,
           researchLevel, employeesTimeLeft, manager, firstBuildResearchCompleted, firstBuildConstructionEndTimestamp,
           constructionMilestonesResearched, constructionMilestoneInProgressLevel, constructionMilestoneEndTimestamp);
}

DESCRIBE(IslandSaveModel) {
    FIELDS(id, evolution, currentArena, lastTimeVisited, money, accumulatedMoney, recordMoney, moneyOnPockets, zones,
           evolutionMultiplier, shopsBuilded, customersServed, prestigeSaveModel, claimedFinishReward);
}

Ref<IslandSaveModel> IslandSaveModel::CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel,
                                                         const std::string& templateId) {
    const Ref<IslandStaticModel> record = staticModel.GetIslandStaticModel(templateId);
    const Ref<IslandSaveModel> island = New<IslandSaveModel>();
    island->id = templateId;
    island->currentArena = 1;
    // A table value of 0 means "use the general amount", so a record cannot ask for an island that
    // starts with no money.
    island->money =
        record->initial_money != 0 ? record->initial_money : MarketConfigurationStaticModel::Tuning().initialMoney;
    island->accumulatedMoney = island->recordMoney = island->money;

    // Of each kind of zone, the first is built.
    for (const List<std::string>& zoneIds :
         {record->generators, record->security, {record->parking}, {record->toilet}}) {
        for (const std::string& zoneId : zoneIds) {
            // Zones a, b and c get levels 1, 0 and 0. The unbuilt ones are added as well, so the
            // map holds every zone of these lists from the start.
            island->GetOrAddZone(zoneId).level = zoneId == zoneIds.First() ? 1 : 0;
        }
    }
    island->shopsBuilded = 1;
    island->prestigeSaveModel = New<PrestigeSaveModel>();
    island->evolution = record->evolution_start_index;
    return island;
}

// `prestigeSaveModel` stays null here, unlike on a fresh island.
Ref<IslandSaveModel> IslandSaveModel::CreateFromOld(const SaveModel& old) {
    const Ref<IslandSaveModel> island = New<IslandSaveModel>();
    island->id = MarketSaveModel::FirstIslandId;
    island->evolution = old.evolution;
    island->currentArena = old.currentArena;
    // The old save knew a single amount, so the total and the record both start from the current
    // money.
    island->money = island->accumulatedMoney = island->recordMoney = old.money;
    island->moneyOnPockets = old.moneyOnPockets;
    island->evolutionMultiplier = old.evolutionMultiplier;
    island->shopsBuilded = old.shopsBuilded;
    island->customersServed = old.customersServed;
    island->lastTimeVisited = old.timestamp;
    island->zones = old.zones;
    return island;
}

GeneratorSaveModel& IslandSaveModel::GetOrAddZone(const std::string& zoneId) {
    // This is a reference into the map, so assigning to it below stores the new record. An entry
    // that exists but is null is filled the same way.
    Ref<GeneratorSaveModel>& zone = zones.GetOrAdd(zoneId);
    if (!zone) {
        zone = New<GeneratorSaveModel>();
        zone->id = zone->templateId = zoneId;
    }
    return *zone;
}

} // namespace game
