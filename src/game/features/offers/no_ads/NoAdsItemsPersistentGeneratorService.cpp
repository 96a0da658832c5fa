/*
 * Copies the shared no-ads timer into a save record and back.
 */
#include "game/features/offers/no_ads/NoAdsItemsPersistentGeneratorService.h"

#include "game/features/offers/no_ads/NoAdsItemsService.h"

namespace game {

DESCRIBE(NoAdsGroupPersistentModel) {
    FIELDS(remainingTime);
}

DESCRIBE(NoAdsItemsPersistentGeneratorService) {
    INJECT(_service);
}

Ref<NoAdsGroupPersistentModel> NoAdsItemsPersistentGeneratorService::Save() {
    const auto record = New<NoAdsGroupPersistentModel>();
    record->remainingTime = _service->GroupModel.RemainingTime();
    return record;
}

void NoAdsItemsPersistentGeneratorService::Load(const Ref<NoAdsGroupPersistentModel>& record) {
    if (record) {
        // SetTime ignores zero and less, so a record without time does not stop a timer that
        // already runs. A missing record changes nothing either.
        _service->GroupModel.SetTime(record->remainingTime);
    }
}

} // namespace game
