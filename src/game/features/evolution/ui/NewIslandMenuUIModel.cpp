/*
 * Answers what the new island greeting shows, from the market, the evolution service and the
 * island's settings. Nothing is cached: each getter looks up the current island or evolution when
 * called, so the answers follow a change of island. Colours and the ray effect come through Looks,
 * and the rides are filtered from the island's generator list.
 */
#include "game/features/evolution/ui/NewIslandMenuUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/evolution/ui/NewIslandMenuUISettings.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

namespace {

// The empty check has to come first, as the clamp needs a valid last index. With 3 colours, index
// 5 gives the last one and -1 the first, and an empty list gives full transparency.
Color NearestColor(const List<Color>& colors, int index) {
    return colors.IsEmpty() ? Color{0, 0, 0, 0} : colors[std::clamp(index, 0, colors.Count() - 1)];
}

} // namespace

DESCRIBE(NewRideWidgetUIModel) {
    INJECT(_assetProvider);
}

DESCRIBE(NewIslandMenuUIModel) {
    INJECT(_diContainer, _marketSystem, _evolutionUIService, _settings);
}

Ref<Sprite> NewRideWidgetUIModel::RideDiorama() const {
    return _assetProvider->ProvideResourceByName(_ride->diorama);
}

// Keeps the order of the island's generator list and makes new models on every call. The result
// can be empty.
List<Ref<INewRideWidgetUIModel>> NewIslandMenuUIModel::NewRideWigetModels() const {
    List<Ref<INewRideWidgetUIModel>> rides;
    for (const std::string& id : _marketSystem->CurrentIslandModel()->staticModel->generators) {
        const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(id);
        // The null check comes first because the other two tests use the controller. Premium rides
        // and those still locked by evolution are left out, so the greeting shows just what the
        // current evolution offers.
        if (ride && !ride.As<GeneratorControllerPremium>() && !ride->Model()->IsLockedByEvolution()) {
            rides.Add(_diContainer->Create<NewRideWidgetUIModel>(ride->Model()->StaticModel()));
        }
    }
    return rides;
}

Ref<Sprite> NewIslandMenuUIModel::IslandIcon() const {
    return _evolutionUIService->GetIslandIcon(_marketSystem->CurrentIslandModel()->id);
}

Color NewIslandMenuUIModel::IslandIconBackgroundColor() const {
    return Looks().backgroundColor;
}

Ref<Sprite> NewIslandMenuUIModel::IslandDiorama() const {
    return _evolutionUIService->GetIslandIllustration(_evolutionUIService->CurrentIslandIndex());
}

std::string NewIslandMenuUIModel::IslandName() const {
    return _evolutionUIService->GetIslandName(_evolutionUIService->CurrentIslandIndex());
}

std::string NewIslandMenuUIModel::EvolutionName() const {
    return _evolutionUIService->GetEvolutionName(_evolutionUIService->CurrentEvolutionIndex());
}

Ref<Node> NewIslandMenuUIModel::RayFx() const {
    return Looks().rayFxTemplate;
}

// A menu with more lines than the settings have colours repeats the last colour on the extra
// lines.
Color NewIslandMenuUIModel::GetLineColor(int lineIndex) const {
    return NearestColor(Looks().lineColors, lineIndex);
}

// Returns a reference into the settings, not a copy. The lookup is dereferenced directly, so every
// island that can be current needs an entry.
const IslandMenuSettings& NewIslandMenuUIModel::Looks() const {
    return *_settings->GetIslandSettings(_marketSystem->CurrentIslandModel()->id);
}

} // namespace game
