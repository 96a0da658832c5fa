// Not built yet: the items that skip ads for a while. None is ever active.

#include "game/features/offers/no_ads/NoAdsItemsService.h"

#include "game/features/offers/no_ads/NoAdsItemsPersistentGeneratorService.h"

namespace game {

void NoAdsItemsService::Initialize() {}

void NoAdsItemsService::Tick(float deltaTime) {}

void NoAdsItemsService::SimulateOffline() {}

// No item is used up and onSuccess is not called, so whatever the caller put in it does not run.
void NoAdsItemsService::ConsumeNoAdsItem(const std::string& itemId, const Action<>& onSuccess) {}

void NoAdsItemsService::Dispose() {}

// The answer doesn't depend on the saved record, which a separate class keeps below. A record
// loaded with an item in it still gives false here.
bool NoAdsItemsService::IsAnyNoAdsItemActive() const {
    return false;
}

REGISTER(NoAdsGroupPersistentModel);

Ref<NoAdsGroupPersistentModel> NoAdsItemsPersistentGeneratorService::Save() {
    return _record.Get();
}

void NoAdsItemsPersistentGeneratorService::Load(const Ref<NoAdsGroupPersistentModel>& record) {
    _record.Keep(record);
}

void NoAdsItemsInstaller::InstallBindings(Container& container) {
    container.Bind<NoAdsItemsService>();
    container.Bind<NoAdsItemsPersistentGeneratorService>();
}

} // namespace game
