/*
 * Unlocks a premium bonus and registers it as a local bonus of its generator. Unlock does what
 * ApplyBonus does and then emits one more event, for a fresh unlock.
 */
#include "game/features/offers/premium_bonuses/PremiumBonusController.h"

#include "game/features/offers/premium_bonuses/PremiumBonusesEventsEmitter.h"
#include "game/park/bonuses/IBonusesSystem.h"

namespace game {

DESCRIBE(PremiumBonusesApplicator) {
    INJECT(_bonusesSystem);
}

void PremiumBonusesApplicator::ApplyBonus(const IPremiumBonusStaticModel& record) {
    _bonusesSystem->UpdateLocalBonus(record.GeneratorId(), record.BonusId(), record.Id(), record.BonusValue());
}

DESCRIBE(PremiumBonusController) {
    INJECT(_applicator, _eventsEmitter);
}

void PremiumBonusController::Unlock() {
    ApplyBonus();
    _eventsEmitter->OnPremiumBonusUnlocked(*this);
}

void PremiumBonusController::ApplyBonus() {
    // Set before the events go out, so that their handlers already find the bonus unlocked.
    _model->isUnlocked = true;
    _applicator->ApplyBonus(*_model->staticModel);
    _eventsEmitter->OnPremiumBonusApplied(*this);
}

} // namespace game
