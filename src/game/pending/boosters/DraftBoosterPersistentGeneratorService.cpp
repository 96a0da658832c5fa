// Not built yet: saving the draft boosters. Their record is handed back as it was loaded.

#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"

#include "game/features/boosters/drafts/DraftBoosterSystem.h"

namespace game {

REGISTER(DraftBoostersPersistentModel);

Ref<DraftBoostersPersistentModel> DraftBoosterPersistentGeneratorService::Save() {
    return _record.Get();
}

void DraftBoosterPersistentGeneratorService::Load(const Ref<DraftBoostersPersistentModel>& record) {
    _record.Keep(record);
}

void DraftBoosterInstaller::InstallBindings(Container& container) {
    container.Bind<DraftBoosterSystem>();
    container.Bind<DraftBoosterPersistentGeneratorService>();
}

} // namespace game
