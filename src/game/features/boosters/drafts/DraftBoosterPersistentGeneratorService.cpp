/*
 * Turns the booster timers into a save record and back. Save takes them from DraftBoosterSystem,
 * and Load returns them through DeserializeGroupModel. Boosters of an old save that still await
 * conversion travel along, by way of the conversion service.
 */
#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"

#include "game/features/boosters/drafts/DraftBoosterItemConversionService.h"
#include "game/features/boosters/drafts/DraftBoosterModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"

namespace game {

DESCRIBE(DraftBoosterPersistentModel) {
    FIELDS(modelId, quantity, recently_adquired);
}

DESCRIBE(DraftBoosterGroupPersistentModel) {
    FIELDS(park, multiplier, remainingTime, turns);
}

DESCRIBE(DraftBoostersPersistentModel) {
    FIELDS(draftBoostersModels, draftBoostersGroupModels);
}

DESCRIBE(DraftBoosterPersistentGeneratorService) {
    INJECT(_system, _conversionService);
}

Ref<DraftBoostersPersistentModel> DraftBoosterPersistentGeneratorService::Save() {
    const auto record = New<DraftBoostersPersistentModel>();
    record->draftBoostersModels = _conversionService->pendingData;
    for (const Ref<DraftBoosterGroupModel>& group : _system->DraftBoosterGroupModels()) {
        // A timer that has run out is still kept if it has turns, because GetBoosterMultiplierAt
        // asks them about earlier times. One with 0 seconds and no turns is dropped.
        if (group->IsActive() || !group->times.Turns().IsEmpty()) {
            record->draftBoostersGroupModels.Add(
                {group->park, group->multiplier, group->remainingTime, group->times.Turns()});
        }
    }
    return record;
}

void DraftBoosterPersistentGeneratorService::Load(const Ref<DraftBoostersPersistentModel>& record) {
    if (!record) {
        return;
    }
    // Replaces what was pending even when the record has nothing, so no boosters of an earlier
    // load linger.
    _conversionService->pendingData = std::exchange(record->draftBoostersModels, std::nullopt);
    for (const DraftBoosterGroupPersistentModel& saved : record->draftBoostersGroupModels) {
        DraftBoosterGroupModel group;
        group.park = saved.park.empty() ? DraftBoosterGroupModel::DefaultPark : saved.park;
        group.multiplier = saved.multiplier;
        group.remainingTime = saved.remainingTime;
        group.times = BoostTimes(saved.turns);
        _system->DeserializeGroupModel(group);
    }
}

} // namespace game
