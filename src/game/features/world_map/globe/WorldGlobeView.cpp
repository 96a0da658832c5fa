/*
 * Runs the globe's scene while it is shown: it switches the camera, skybox and helicopter on and
 * off, and plays the change from one island to another. A change is a chain of animator states.
 * PlayTransition starts the first, and the reports of the animator's behaviours then drive the
 * rest through the listener methods, which call back into the globe system. Initialize has to come
 * first, since it hooks up those reports.
 */
#include "game/features/world_map/globe/WorldGlobeView.h"

#include "engine/animation/Animator.h"
#include "engine/render/Camera.h"
#include "engine/render/cameras/Skybox.h"
#include "engine/render/cameras/VirtualCamera.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeCamera.h"
#include "game/features/world_map/globe/WorldMapHelicopter.h"

namespace game {

DESCRIBE(WorldGlobeView) {
    INJECT(_worldGlobeSystem);
    FIELDS(_freeLookCamera, _worldGlobeCamera, _gameCamera, _animator, _worldMapHelicopter, _skyboxMaterial);
}

WorldMapHelicopter& WorldGlobeView::Helicopter() const {
    return *_worldMapHelicopter;
}

void WorldGlobeView::Initialize() {
    Skybox::SetCurrentMaterial(_skyboxMaterial);
    _gameCamera->GetNode().SetActive(true);
    // Dispose leaves this flag alone, so a change that was running then is forgotten here.
    _isTransitioning = false;
    _worldGlobeCamera->Initialize();
    _worldMapHelicopter->Initialize();
    // The helicopter's Initialize only resets its flags, so it has to be hidden separately.
    _worldMapHelicopter->Hide();
    for (const Ref<FinishReporter>& reporter : _animator->GetBehaviours<FinishReporter>()) {
        reporter->listener = this;
    }
    for (const Ref<StateEnterReporter>& reporter : _animator->GetBehaviours<StateEnterReporter>()) {
        reporter->listener = this;
    }
}

void WorldGlobeView::Dispose() {
    _worldMapHelicopter->Dispose();
    _worldGlobeCamera->Dispose();
    _gameCamera->GetNode().SetActive(false);
}

void WorldGlobeView::Tick(float deltaTime) {
    _worldGlobeCamera->Tick(deltaTime);
}

void WorldGlobeView::PlayTransition(const std::string& islandId) {
    // Kept until the first state ends, when OnAnimationFinished passes it on.
    _islandId = islandId;
    _freeLookCamera->SetPriority(WorldGlobeCamera::LivePriority);
    _animator->Play(WORLD_CHANGE_STATE);
    _isTransitioning = true;
}

void WorldGlobeView::OnAnimationEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    _worldGlobeSystem->EnableEvolutionCameras();
}

void WorldGlobeView::OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    // A normalizedTime of 1 is one full play, so 0.4 means the state was left early. The flag then
    // stays set, and the newer change clears it at its own end.
    const bool wasCutShort = stateInfo.normalizedTime < 1; // By the change to yet another island.
    if (wasCutShort) {
        return;
    }
    if (stateInfo.IsName(WORLD_CHANGE_STATE)) {
        _worldGlobeSystem->SetIslandVisuals(_islandId);
    } else if (stateInfo.IsName(WORLD_CHANGE_OUT_STATE)) {
        // Cleared before the call below, so that whatever asks IsTransitioning during it already
        // hears false.
        _isTransitioning = false;
        _worldGlobeSystem->SelectCurrentEvolution(false);
    }
}

} // namespace game
