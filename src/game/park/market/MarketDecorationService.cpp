/*
 * Swaps the additively loaded decoration scene when an evolution names a different one,
 * remembering the last scene name to tell whether a swap is needed.
 */
#include "game/park/market/MarketDecorationService.h"

#include "engine/render/Sun.h"
#include "engine/scene/Scene.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

namespace {

constexpr Color AmbientLight{0.85f, 0.85f, 0.85f, 1};

Wait Done(const Ref<SceneOperation>& operation) {
    return Until([operation] { return operation->isDone; });
}

} // namespace

DESCRIBE(MarketDecorationService) {
    INJECT(_galvoraGameStaticModel);
}

Routine MarketDecorationService::TryLoadDecorations(std::string evolutionId, Action<> onCompleted) {
    const std::string sceneName = _galvoraGameStaticModel->GetMarketEvolutionFor(evolutionId)->scene;
    if (sceneName == _lastLoadedDecorations) {
        co_await EndOfFrame();
    } else {
        co_await LoadDecorations(sceneName);
        Sun::SetAmbientLight(AmbientLight);
        // Set only once the load has finished, because LoadDecorations finds the scene to unload
        // by the old name.
        _lastLoadedDecorations = sceneName;
    }
    onCompleted();
}

Routine MarketDecorationService::LoadDecorations(std::string sceneName) {
    if (const Ref<Scene> previous = Scenes::FindLoaded(_lastLoadedDecorations)) {
        // The unloading is awaited before the next load starts, so the two decoration scenes do
        // not overlap.
        co_await Done(Scenes::UnloadLater(*previous));
    }
    co_await Done(Scenes::LoadLater(sceneName, LoadMode::Additive));
}

} // namespace game
