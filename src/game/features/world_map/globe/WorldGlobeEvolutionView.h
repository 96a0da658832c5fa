#pragma once

#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/park/view/VisualCollectionLoader.h"

namespace engine {
class Material;
class MeshRenderer;
class OrbitCamera;
} // namespace engine

namespace game {

class WorldGlobeEvolutionMultiplierWidget;

/// The small park on a node, which is grey while it is locked.
class WorldGlobeEvolutionVisual : public Component {
public:
    static void Describe(Type<WorldGlobeEvolutionVisual>& type);

    void SetMaterial(const Ref<Material>& material);
    void SetLocked() { SetMaterial(_lockedMaterial); }
    void SetUnlocked() { SetMaterial(_unlockedMaterial); }

private:
    List<Ref<MeshRenderer>> _dynamicMeshRenderers;
    Ref<Material> _lockedMaterial;
    Ref<Material> _unlockedMaterial;
};

class IWorldGlobeEvolutionView : public virtual Object {
public:
    virtual int EvolutionIndex() const = 0;
    virtual Vec3 VisualsRotation() const = 0;
    /// Where the helicopter lands.
    virtual Vec3 PivotPosition() const = 0;
};

/// One evolution on the globe: its small park, the marks of its state, its label and its camera.
class WorldGlobeEvolutionView : public Component, public IWorldGlobeEvolutionView {
public:
    static void Describe(Type<WorldGlobeEvolutionView>& type);

    int EvolutionIndex() const override { return _evolutionIndex; }
    Vec3 VisualsRotation() const override { return _visualsParent->LocalEulerAngles(); }
    Vec3 PivotPosition() const override { return _pivot->Position(); }

    void LoadVisuals();
    void SetLookAtTransform(Node& target);
    void ShowState(eWorldGlobeEvolutionState state, double multiplier);
    void Tick(float deltaTime);

    // None of these does anything on a node without a camera of its own.
    void Select(bool instantly);
    void Unselect();
    void SetCameraActive(bool isActive);
    void ResetCameraPriority();

private:
    Inject<VisualCollectionLoader::Factory> visualLoaderFactory;
    std::string visualFolder;
    std::string visualPrefix;
    int _evolutionIndex = 0;
    Ref<OrbitCamera> _freeLookCamera;
    Ref<OrbitCamera> _evolutionCam;
    Ref<Node> _evolutionParent;
    Ref<Node> _visualsParent;
    Ref<Node> _pivot;
    Ref<Node> _lockedContent;
    Ref<Node> _nextEvolutionReadyContent;
    Ref<Node> _currentContent;
    Ref<Node> _completedContent;
    Ref<Node> _inProgressContent;
    Ref<Node> _maxedContent;
    Ref<Node> _currentNodeObjects; ///< Shown while it is selected.
    Ref<WorldGlobeEvolutionMultiplierWidget> _multiplierWidget;

    Ref<VisualCollectionLoader> _visualLoader;
    Ref<WorldGlobeEvolutionVisual> _visualLoaded;
};

} // namespace game
