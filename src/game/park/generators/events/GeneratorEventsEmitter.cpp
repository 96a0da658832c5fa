/*
 * Passes two kinds of level news on to other systems. A new tier reaches the interstitial listener
 * only if the player is touching the screen and the id belongs to an attraction ride; an unknown
 * id is ignored. A change of visuals makes the profit views try to spawn.
 */
#include "game/park/generators/events/GeneratorEventsEmitter.h"

#include "engine/input/Input.h"
#include "game/features/offers/interstitials/IInterstitialEventsListener.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"

namespace game {

DESCRIBE(GeneratorEventsEmitter) {
    INJECT(_interstitialEventsListener, _marketSystem, _profitsWorldViewSystem);
}

void GeneratorEventsEmitter::OnGeneratorProductLevelUp(const std::string& generatorId) {
    const Ref<GeneratorModelBase> generator = _marketSystem->GetGeneratorModel(generatorId);
    const bool isTapped = Input::TouchCount() > 0; // The end of a construction may find the player in any menu.
    if (isTapped && generator && generator->IsAttractionRide()) {
        _interstitialEventsListener->OnGeneratorVisualLevelUp();
    }
}

// The id is not used: the request to the profit views names no building.
void GeneratorEventsEmitter::OnGeneratorVisualsChanged(const std::string&) {
    _profitsWorldViewSystem->TrySpawnNewViews();
}

} // namespace game
