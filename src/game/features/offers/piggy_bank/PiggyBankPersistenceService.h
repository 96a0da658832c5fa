#pragma once

#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"

namespace game {

/// Saves and loads the piggy bank.
class PiggyBankPersistenceService : public virtual Object {
public:
    static void Describe(Type<PiggyBankPersistenceService>& type);

    Ref<PiggyBankPersistentModel> Save();
    void Load(const Ref<PiggyBankPersistentModel>& record);

private:
    Inject<IPiggyBankSystem> _piggyBankSystem;
};

} // namespace game
