#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/IMinigameController.h"

namespace engine {
class Camera;
class SpriteRenderer;
}

namespace game {

class BulletChamberView;
class DuckCameraController;
class DucksGunView;
class IDuckColorsService;
class IDuckGameModel;
class SceneObjectPool;
class ShotSettings;

/// The booth: the line in play, the shelves of earlier attempts above it, and the gun with its chamber.
class DuckGameView : public Component, public IMinigameView {
public:
    static void Describe(Type<DuckGameView>& type);

    void SetData(const Ref<IDuckGameModel>& model) { _model = model; }
    void Initialize();
    /// Shots that are still in the air never land.
    void Dispose();

    void Refresh();
    void RefreshGun();
    /// The newest attempt lies lowest.
    void OrderCachedLines();
    /// The line that has just been shelved takes its place, and the others make room.
    void RaiseCachedLines();

    void AimToTarget(const Node& target);
    void ResetAim();
    void AnimateDiscover(int slotIndex, int bulletsUsed, int value, bool succeed, const Action<>& onShoot);

    /// The height of the shelves.
    float TotalSize() const;
    Ref<Camera> DuckCamera() const;
    Node& CurrentLineParent() const;
    Node& CachedLinesParent() const;
    Node& OriginPointsPivot() const override;

private:
    /// From the highest to the lowest.
    float HeightOfShelf(int index) const;
    int ColorIndexOf(int value) const;
    void PlayFxDiscover(const ShotSettings& paint, bool succeed, const Node& duck);

    Inject<IDuckColorsService> _colorService;
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> cachedLinesParent;
    Ref<Node> currentLineParent;
    float widhtSize = 8;
    float separationBetweenCachedLines = 3;
    Ref<DuckCameraController> camera;
    Ref<BulletChamberView> bulletsView;
    Ref<DucksGunView> gun;
    Ref<SpriteRenderer> background;
    Vec2 backgroundMinSize{10, 15};
    Ref<Node> sign; ///< Hangs where the first shelf will.
    Ref<Node> originPointsPivot;

    Ref<IDuckGameModel> _model;
    List<Sequence> _shots;
    Sequence _raising;
};

} // namespace game
