/*
 * Shows one evolution on the globe: it loads the small park, switches the marks of the state and
 * trades the live camera between the shared free one and the node's own. LoadVisuals has to run
 * before ShowState for the park to get its material, since ShowState passes over a park that is
 * not there. Loading later needs another ShowState.
 */
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"

#include "engine/render/Material.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/cameras/VirtualCamera.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeCamera.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionMultiplierWidget.h"
#include "game/park/view/VisualCollectionLoader.h"

namespace game {

DESCRIBE(WorldGlobeEvolutionVisual) {
    FIELDS(_dynamicMeshRenderers, _lockedMaterial, _unlockedMaterial);
}

// Repaints only the listed renderers, so parts of the park left out of the list look the same in
// both states.
void WorldGlobeEvolutionVisual::SetMaterial(const Ref<Material>& material) {
    for (const Ref<MeshRenderer>& renderer : _dynamicMeshRenderers) {
        renderer->SetMaterial(material);
    }
}

DESCRIBE(WorldGlobeEvolutionView) {
    INJECT(visualLoaderFactory);
    FIELDS(visualFolder, visualPrefix, _evolutionIndex, _freeLookCamera, _evolutionParent, _visualsParent, _pivot,
           _lockedContent, _nextEvolutionReadyContent, _currentContent, _completedContent, _inProgressContent,
           _maxedContent, _currentNodeObjects, _multiplierWidget);
    OPTIONAL_FIELDS(_evolutionCam);
}

void WorldGlobeEvolutionView::LoadVisuals() {
    _visualLoader = visualLoaderFactory->Create(visualFolder, visualPrefix, _evolutionParent);
    // The park is looked up by the evolution index as text, such as "3". If nothing loads,
    // _visualLoaded stays null and the node still shows its marks and its label.
    if (const Ref<Node> instance = _visualLoader->TryLoad(std::to_string(_evolutionIndex)).instance) {
        _visualLoaded = instance->GetComponent<WorldGlobeEvolutionVisual>();
    }
}

void WorldGlobeEvolutionView::SetLookAtTransform(Node& target) {
    _multiplierWidget->SetLookAtTransform(target);
}

void WorldGlobeEvolutionView::ShowState(eWorldGlobeEvolutionState state, double multiplier) {
    using enum eWorldGlobeEvolutionState;
    // This mark belongs to NEXT_EVOLUTION, in spite of its name. A node that is LOCKED shows none
    // of the six marks and is told apart by its material.
    _lockedContent->SetActive(state == NEXT_EVOLUTION);
    _nextEvolutionReadyContent->SetActive(state == NEXT_EVOLUTION_READY);
    _currentContent->SetActive(state == CURRENT);
    _completedContent->SetActive(state == COMPLETED);
    _inProgressContent->SetActive(state == IN_PROGRESS);
    _maxedContent->SetActive(state == MAXED);
    if (_visualLoaded) {
        state == LOCKED ? _visualLoaded->SetLocked() : _visualLoaded->SetUnlocked();
    }
    _multiplierWidget->ShowMultiplier(multiplier);
}

void WorldGlobeEvolutionView::Tick(float deltaTime) {
    _multiplierWidget->Tick(deltaTime);
}

void WorldGlobeEvolutionView::Select(bool instantly) {
    if (!_evolutionCam) {
        return;
    }
    if (instantly) {
        // The free camera takes over the axes of the node's camera and the priorities stay as they
        // are, so no switch between cameras takes place.
        _freeLookCamera->CopyAxes(*_evolutionCam);
    } else {
        // Both priorities change together, so that the two cameras do not compete for the view.
        _freeLookCamera->SetPriority(WorldGlobeCamera::RestingPriority);
        _evolutionCam->SetPriority(WorldGlobeCamera::LivePriority);
    }
    _currentNodeObjects->SetActive(true);
}

void WorldGlobeEvolutionView::Unselect() {
    if (_evolutionCam) {
        // WorldGlobeIslandController calls this also on nodes that were not selected, so it has to
        // stay harmless when repeated. It makes the free camera live each time, so it must not run
        // after another node's Select.
        ResetCameraPriority();
        _freeLookCamera->SetPriority(WorldGlobeCamera::LivePriority);
        _currentNodeObjects->SetActive(false);
    }
}

void WorldGlobeEvolutionView::SetCameraActive(bool isActive) {
    if (_evolutionCam) {
        _evolutionCam->GetNode().SetActive(isActive);
    }
}

void WorldGlobeEvolutionView::ResetCameraPriority() {
    if (_evolutionCam) {
        _evolutionCam->SetPriority(WorldGlobeCamera::RestingPriority);
    }
}

} // namespace game
