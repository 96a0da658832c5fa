#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"

#include "game/base/server/CallFactory.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

class DraftBoosterEventsListener : public IDraftBoosterEventsListener {
public:
    static void Describe(Type<DraftBoosterEventsListener>& type);

    void OnBoosterUsed(DraftBoosterController& controller) override {
        _marketSystem->AddToStatistic("USED_BOOSTERS", 1);
        _saveSystem->Save();
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(DraftBoosterEventsListener) {
    INJECT(_marketSystem, _saveSystem);
}

} // namespace

DESCRIBE(DraftBoosterPersistentModel) {
    FIELDS(modelId, quantity, recently_adquired);
}

DESCRIBE(DraftBoosterGroupPersistentModel) {
    FIELDS(park, multiplier, remainingTime);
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
        if (group->IsActive()) {
            record->draftBoostersGroupModels.Add({group->park, group->multiplier, group->remainingTime});
        }
    }
    return record;
}

void DraftBoosterPersistentGeneratorService::Load(const Ref<DraftBoostersPersistentModel>& record) {
    if (!record) {
        return;
    }
    _conversionService->pendingData = std::exchange(record->draftBoostersModels, std::nullopt);
    for (const DraftBoosterGroupPersistentModel& saved : record->draftBoostersGroupModels) {
        DraftBoosterGroupModel group;
        group.park = saved.park.empty() ? DraftBoosterGroupModel::DefaultPark : saved.park;
        group.multiplier = saved.multiplier;
        group.remainingTime = saved.remainingTime;
        _system->DeserializeGroupModel(group);
    }
}

void CallConvertBoostersToItems::SetData(const List<DraftBoosterPersistentModel>& boosters) {
    Json quantities = Json::MakeObject();
    for (const DraftBoosterPersistentModel& booster : boosters) {
        quantities.Set(booster.modelId, booster.quantity);
    }
    AddParameter("data", quantities.ToString());
}

void DraftBoosterInstaller::InstallBindings(Container& container) {
    container.Bind<DraftBoosterPersistentGeneratorService>();
    container.Bind<DraftBoosterSystem>();
    container.Bind<DraftBoosterModelFactory>();
    container.Bind<IDraftBoosterEventsListener>().To<DraftBoosterEventsListener>();
    container.Bind<DraftBoosterItemConversionService>();
    BindCalls<CallConvertBoostersToItems>(container);
}

} // namespace game
