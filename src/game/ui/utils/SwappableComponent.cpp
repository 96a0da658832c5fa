/*
 * Switches a node between two looks when it is enabled. SwappableComponent asks the provider for a
 * yes or no and hands it to the applicator, so conditions and looks can be combined freely. The
 * state isn't watched: a change shows only at the next enabling.
 */
#include "game/ui/utils/SwappableComponent.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/park/market/MarketSystem.h"

namespace game {

REGISTER(SwappableComponent);

void SwappableComponent::OnEnable() {
    // The node needs both an applicator and a provider, as both results are used directly.
    GetComponent<ISwappableApplicator>()->ApplySwap(GetComponent<ISwapComponentStateProvider>()->GetState());
}

DESCRIBE(InsideRotatingEventSwapStateProvider) {
    INJECT(_marketSystem);
}

bool InsideRotatingEventSwapStateProvider::GetState() const {
    return _marketSystem->IsCurrentIslandEventIsland();
}

DESCRIBE(SceneObjectSwappableApplicator) {
    FIELDS(_defaultSceneObject, _swapSceneObject);
}

void SceneObjectSwappableApplicator::ApplySwap(bool state) {
    // The two flags are opposites, so one call sets both nodes and leaves one switched on.
    _defaultSceneObject->SetActive(!state);
    _swapSceneObject->SetActive(state);
}

DESCRIBE(ImageSwappableApplicator) {
    FIELDS(_image, _conditionsMetSprite, _conditionsDefaultSprite, _conditionsMetColor, _conditionsDefaultColor);
}

void ImageSwappableApplicator::ApplySwap(bool state) {
    // True picks the "met" pair, false the default one; sprite and colour change together.
    _image->SetSprite(state ? _conditionsMetSprite : _conditionsDefaultSprite);
    _image->SetColor(state ? _conditionsMetColor : _conditionsDefaultColor);
}

DESCRIBE(RawImageSwappableApplicator) {
    FIELDS(_image, _conditionsMetTexture, _conditionsDefaultTexture, _conditionsMetColor, _conditionsDefaultColor);
}

void RawImageSwappableApplicator::ApplySwap(bool state) {
    _image->SetTexture(state ? _conditionsMetTexture : _conditionsDefaultTexture);
    _image->SetColor(state ? _conditionsMetColor : _conditionsDefaultColor);
}

} // namespace game
