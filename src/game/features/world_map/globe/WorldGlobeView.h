#pragma once

#include "engine/animation/Animator.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/world_map/IWorldGlobeSystem.h"

namespace engine {
class Camera;
class OrbitCamera;
class SkyboxMaterial;
} // namespace engine

namespace game {

class WorldGlobeCamera;
class WorldMapHelicopter;

/// The root of the globe's scene. Its animator takes one island away and brings the next.
class WorldGlobeView : public Component,
                       public IWorldGlobeView,
                       public IAnimationFinishListener,
                       public IAnimationEnterListener {
public:
    static constexpr const char* WORLD_CHANGE_STATE = "world_change";
    static constexpr const char* WORLD_CHANGE_OUT_STATE = "world_change_out";

    static void Describe(Type<WorldGlobeView>& type);

    Ref<Camera> GameCamera() const override { return _gameCamera; }
    bool IsTransitioning() const override { return _isTransitioning; }
    WorldMapHelicopter& Helicopter() const;

    /// The globe covers the park only between these two.
    void Initialize();
    void Dispose();
    void Tick(float deltaTime);
    void PlayTransition(const std::string& islandId);

    void OnAnimationEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

private:
    Inject<IWorldGlobeSystem> _worldGlobeSystem;
    Ref<OrbitCamera> _freeLookCamera;
    Ref<WorldGlobeCamera> _worldGlobeCamera;
    Ref<Camera> _gameCamera;
    Ref<Animator> _animator;
    Ref<WorldMapHelicopter> _worldMapHelicopter;
    Ref<SkyboxMaterial> _skyboxMaterial;

    std::string _islandId; ///< Where the running change goes.
    bool _isTransitioning = false;
};

} // namespace game
