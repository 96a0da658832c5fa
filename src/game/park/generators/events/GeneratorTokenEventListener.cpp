/*
 * Adds a token ride to the current island's list when it is activated and takes it off when it is
 * deactivated, switching its decorations to match.
 */
#include "game/park/generators/events/GeneratorTokenEventListener.h"

#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/decorations/GeneratorDecorationsService.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GeneratorTokenEventListener) {
    INJECT(_decorationsService, _marketSystem, _tokenGeneratorSlotSystem);
}

void GeneratorTokenEventListener::OnGeneratorTokenActivated(const std::string& generatorId, int level) {
    // A reference, so that Add below changes the island's own list and not a copy.
    List<Ref<GeneratorModelBase>>& placed = _marketSystem->CurrentIslandModel()->tokenGenerators;
    const auto controller = _tokenGeneratorSlotSystem->FindGeneratorControllerToken(generatorId);
    // A ride activated again is not listed twice, but its decorations are still set for the level
    // given.
    if (controller && !placed.Contains(controller->Model())) {
        placed.Add(controller->Model());
    }
    _decorationsService->ActiveDecorations(generatorId, level);
}

// Matches by id alone, so the ride's controller need not be found in a slot any more.
void GeneratorTokenEventListener::OnGeneratorTokenDeactivated(const std::string& generatorId) {
    _marketSystem->CurrentIslandModel()->tokenGenerators.RemoveAll(
        [&](const Ref<GeneratorModelBase>& ride) { return ride->id == generatorId; });
    _decorationsService->DeactiveDecorations(generatorId);
}

} // namespace game
