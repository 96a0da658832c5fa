// Not built yet: the drafts. Their record is handed back as it was loaded.

#include "game/features/boosters/drafts/IDraftSystem.h"

#include "game/features/boosters/drafts/GalvoraDraftPersistentGeneratorService.h"

namespace game {

namespace {

class PendingDraftSystem : public IDraftSystem {
public:
    void Initialize() override {}
};

} // namespace

REGISTER(DraftsPersistentModel);

Ref<DraftsPersistentModel> GalvoraDraftPersistentGeneratorService::Save() {
    return _record.Get();
}

void GalvoraDraftPersistentGeneratorService::Load(const Ref<DraftsPersistentModel>& record) {
    _record.Keep(record);
}

void GalvoraDraftInstaller::InstallBindings(Container& container) {
    container.Bind<IDraftSystem>().To<PendingDraftSystem>();
    container.Bind<GalvoraDraftPersistentGeneratorService>();
}

} // namespace game
