/*
 * Carries the state of both drafts between GalvoraDraftSystem and the record kept in the save.
 * Saving asks the system for each draft by its id, and loading hands each part back under the id
 * stored in it. The service holds no draft state of its own.
 */
#include "game/features/boosters/drafts/GalvoraDraftPersistentGeneratorService.h"

#include "game/features/boosters/drafts/GalvoraDraftSystem.h"

namespace game {

DESCRIBE(DraftPersistentModel) {
    FIELDS(modelId, candidates, lastResetTimeStamp);
}

DESCRIBE(DraftsPersistentModel) {
    FIELDS(premimumResearchesPersistentModel, draftBoostersPersistentModel);
}

DESCRIBE(GalvoraDraftPersistentGeneratorService) {
    INJECT(_draftSystem);
}

Ref<DraftsPersistentModel> GalvoraDraftPersistentGeneratorService::Save() {
    const auto record = New<DraftsPersistentModel>();
    record->premimumResearchesPersistentModel = Serialize(GalvoraDraftSystem::PremiumResearchesId);
    record->draftBoostersPersistentModel = Serialize(GalvoraDraftSystem::DraftBoostersId);
    return record;
}

void GalvoraDraftPersistentGeneratorService::Load(const Ref<DraftsPersistentModel>& record) {
    // Without a record the drafts stay as they are.
    if (record) {
        Deserialize(record->premimumResearchesPersistentModel);
        Deserialize(record->draftBoostersPersistentModel);
    }
}

DraftPersistentModel GalvoraDraftPersistentGeneratorService::Serialize(const std::string& modelId) const {
    DraftPersistentModel draft{modelId};
    // Fills the candidates and the stamp through references; the id is set already.
    _draftSystem->SerializeController(modelId, draft.candidates, draft.lastResetTimeStamp);
    return draft;
}

void GalvoraDraftPersistentGeneratorService::Deserialize(const DraftPersistentModel& draft) {
    // The stored id decides which draft receives the part, not the field that it was read from.
    _draftSystem->DeserializeController(draft.modelId, draft.candidates, draft.lastResetTimeStamp);
}

} // namespace game
