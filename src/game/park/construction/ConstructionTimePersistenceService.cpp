/*
 * Builds the save record from the live rides and looks up single rides in a record loaded earlier.
 * The two directions share no data: saving asks the data provider, while lookups read only what
 * LoadPersistentData last stored, so that call has to come first.
 */
#include "game/park/construction/ConstructionTimePersistenceService.h"

#include "game/park/construction/IConstructionTimeDataProvider.h"

namespace game {

DESCRIBE(ConstructionTimePersistenceService) {
    INJECT(_dataProvider);
}

Ref<ConstructionTimePersistentData> ConstructionTimePersistenceService::GeneratePersistentData() const {
    const Ref<ConstructionTimePersistentData> record = New<ConstructionTimePersistentData>();
    for (const std::string& islandId : _dataProvider->GetIslandIds()) {
        const Ref<ConstructionTimeIslandPersistentData> island = New<ConstructionTimeIslandPersistentData>();
        for (const std::string& zone : _dataProvider->GetAttractionRideIds(islandId)) {
            island->generators.Add(zone, _dataProvider->TryGetConstructionState(islandId, zone));
        }
        // Islands without attraction rides are left out of the record.
        if (!island->generators.IsEmpty()) {
            record->islands.Add(islandId, island);
        }
    }
    return record;
}

void ConstructionTimePersistenceService::LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) {
    _loadedData = record;
}

std::optional<ConstructionTimeGeneratorPersistentData>
ConstructionTimePersistenceService::TryGetGeneratorPersistentData(const std::string& islandId,
                                                                  const std::string& zone) const {
    const Ref<ConstructionTimeIslandPersistentData> island =
        _loadedData ? _loadedData->islands.GetOr(islandId) : nullptr;
    // No record, an unknown island and an unknown zone all give nullopt, so the caller cannot tell
    // them apart.
    return island ? island->generators.GetOr(zone) : std::nullopt;
}

} // namespace game
