/*
 * Passes the piggy bank's record between its system and the code that saves or loads; an empty
 * record leaves the bank unchanged.
 */
#include "game/features/offers/piggy_bank/PiggyBankPersistenceService.h"

namespace game {

DESCRIBE(PiggyBankPersistenceService) {
    INJECT(_piggyBankSystem);
}

Ref<PiggyBankPersistentModel> PiggyBankPersistenceService::Save() {
    return _piggyBankSystem->GeneratePersistentData();
}

void PiggyBankPersistenceService::Load(const Ref<PiggyBankPersistentModel>& record) {
    if (record) {
        _piggyBankSystem->LoadPersistentData(*record);
    }
}

} // namespace game
