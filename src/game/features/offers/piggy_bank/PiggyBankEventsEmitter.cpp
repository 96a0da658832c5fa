/*
 * Follows up a change of the bank: added tokens go to the particle cache, are saved and may bring
 * up the menu, while an emptied bank drops the cache and the shown flag.
 */
#include "game/features/offers/piggy_bank/PiggyBankEventsEmitter.h"

#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankParticlesUseCases.h"
#include "game/features/offers/piggy_bank/PiggyBankUseCases.h"

namespace game {

DESCRIBE(PiggyBankEventsEmitter) {
    INJECT(_particlesUseCases, _useCases, _saveSystem);
}

void PiggyBankEventsEmitter::OnTokensAdded(int amount) {
    _particlesUseCases->AddPiggyPogress(amount);
    _saveSystem->Save();
    _useCases->TryShowPiggyBankMenu();
}

void PiggyBankEventsEmitter::OnEmptied() {
    _particlesUseCases->ClearCache();
    _useCases->ResetFullFlag();
    _saveSystem->Save();
}

} // namespace game
