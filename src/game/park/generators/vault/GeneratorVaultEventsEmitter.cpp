/*
 * Passes each reported collection on to the tutorials, if they have a controller, and adds one to
 * the statistic of collected vaults, whatever the ride or the amount.
 */
#include "game/park/generators/vault/GeneratorVaultEventsEmitter.h"

#include "game/features/quests/QuestConstants.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GeneratorVaultEventsEmitter) {
    INJECT(_tutorialSystem, _marketSystem);
}

void GeneratorVaultEventsEmitter::OnVaultMoneyCollected(const std::string&, double) {
    if (const auto tutorials = _tutorialSystem->Controller()) {
        tutorials->SendEventToController(TUTORIAL_EVENT);
    }
    _marketSystem->AddToStatistic(QuestConstants::VAULTS_COLLECTED, 1);
}

} // namespace game
