#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class PiggyBankPersistentModel : public PendingRecord {};

/// Saves and loads the piggy bank.
class PiggyBankPersistenceService : public virtual Object {
public:
    Ref<PiggyBankPersistentModel> Save();
    void Load(const Ref<PiggyBankPersistentModel>& record);

private:
    KeptRecord<PiggyBankPersistentModel> _record;
};

} // namespace game
