/*
 * Sorts each island's money explosions and trails into maps keyed by island id, then switches off
 * the gem trail and the money trail of the current island.
 */
#include "game/ui/animations/UiEffectsSystem.h"

#include "engine/render/Camera.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/ui/Canvas.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

// Each pair holds an island id and a node, and the map keeps the particle system found on that
// node.
Map<std::string, Ref<ParticleSystem>> ByIsland(const List<PairStringTransform>& effects) {
    Map<std::string, Ref<ParticleSystem>> byIsland;
    for (const PairStringTransform& effect : effects) {
        byIsland.Add(effect.Key, effect.Value->GetComponent<ParticleSystem>());
    }
    return byIsland;
}

} // namespace

DESCRIBE(UiEffectsSystem) {
    INJECT(_marketSystem);
    FIELDS(_uiCanvas, _gemsTrail, _moneyExplosion, _moneyTrail);
    OPTIONAL_FIELDS(_worldCamera, _gemsExplosion, _gemsTarget, _piggyBankTransform, _moneyTarget,
                    _eventPointsExplosion);
    METHODS(Initialize);
}

void UiEffectsSystem::Initialize() {
    // A canvas of 1000 by 600 gives an offset of (500, 300).
    _uiOffset = _uiCanvas->GetRectTransform().Size() / 2.0f;
    _moneyExplosionDictionary = ByIsland(_moneyExplosion);
    _moneyTrailDictionary = ByIsland(_moneyTrail);

    const std::string islandId = _marketSystem->Model()->currentIslandId;
    if (const Ref<ParticleSystem>* trail = _moneyTrailDictionary.Find(islandId)) {
        (*trail)->GetNode().SetActive(false);
    } else {
        // An island without a trail is only logged, so the gem trail below is still switched off.
        Debug::LogError("Couldnt find money trail for island " + islandId);
    }
    _gemsTrail->GetNode().SetActive(false);
}

} // namespace game
