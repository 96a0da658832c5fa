/*
 * Turns a tap on the globe into a selected evolution in the open map menu. The tap becomes a ray
 * from the globe's camera, and the object it hits leads up to the node's view. That view gives the
 * evolution index and the menu gives the island, and the static tables turn the two into the id
 * that the menu selects.
 */
#include "game/features/world_map/globe/WorldGlobeSelectSystem.h"

#include "engine/input/Gestures.h"
#include "engine/physics/Physics.h"
#include "engine/render/Camera.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"
#include "game/features/world_map/ui/WorldMapMenu.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(WorldGlobeSelectSystem) {
    INJECT(_uiSystem, _globeSystem, _marketStaticModelProvider, _tutorialsSystem);
}

void WorldGlobeSelectSystem::Initialize() {
    // Set before the subscription, so that a tap never meets an empty mask. It limits the ray to
    // the globe's own layer.
    _layerMask = LayerMask::Of("WorldGlobe");
    SubscribeToEvents();
}

void WorldGlobeSelectSystem::SubscribeToEvents() {
    // The exchange raises the flag and returns its old value, so a second call adds no second
    // handler, which would handle each tap twice.
    if (!std::exchange(_listeningToEvents, true)) {
        Gestures::Current().simpleTap.Add({this, &WorldGlobeSelectSystem::OnSimpleTap});
    }
}

void WorldGlobeSelectSystem::UnsubscribeToEvents() {
    Gestures::Current().simpleTap.RemoveAllOf(this);
    // Without this reset a later SubscribeToEvents would take itself for subscribed and add
    // nothing.
    _listeningToEvents = false;
}

void WorldGlobeSelectSystem::OnSimpleTap(const Gesture& gesture) {
    // Taps meant for the interface above the globe, or made during a tutorial, are dropped before
    // a ray is cast.
    if (gesture.isOverUI || _tutorialsSystem->IsAnyTutorialRunning()) {
        return;
    }
    const Ref<WorldGlobeEvolutionView> node = EvolutionAt(gesture.position);
    const Ref<WorldMapMenu> menu = _uiSystem->FindVisibleMenu<WorldMapMenu>();
    if (node && menu) {
        // An index names an evolution only together with its island, and the node's view offers no
        // island id.
        const Ref<MarketEvolutionModel> evolution =
            _marketStaticModelProvider->GetEvolutionModelByLevel(menu->SelectedIslandId(), node->EvolutionIndex());
        menu->SelectEvolution(evolution->id);
    }
}

Ref<WorldGlobeEvolutionView> WorldGlobeSelectSystem::EvolutionAt(Vec2 screenPoint) const {
    const Ref<IWorldGlobeView> view = _globeSystem->View();
    const Ref<Camera> camera = view ? view->GameCamera() : nullptr;
    if (!camera || !camera->IsActiveAndEnabled()) {
        return nullptr;
    }
    const std::optional<RaycastHit> hit = Physics::Raycast(camera->ScreenPointToRay(screenPoint), _layerMask);
    // The ray may hit a child of the node, so the view is searched for upwards. A hit on something
    // outside a node gives null.
    return hit ? hit->GetNode().GetComponentInParent<WorldGlobeEvolutionView>() : nullptr;
}

} // namespace game
