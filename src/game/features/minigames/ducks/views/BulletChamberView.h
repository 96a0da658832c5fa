#pragma once

#include "engine/tween/Ease.h"
#include "game/Game.h"

namespace engine {
class Animator;
class MeshRenderer;
class SpriteRenderer;
}

namespace game {

class IDuckColorsService;
class SceneObjectPool;
class ShotSettings;

enum class eBulletState { Available, Loaded, Used };

/// A ball of paint.
class BulletView : public Component {
public:
    static void Describe(Type<BulletView>& type);

    void SetState(eBulletState state);
    void SetPaint(const ShotSettings& paint);

private:
    Ref<Animator> animator;
    Ref<MeshRenderer> meshRenderer;
    Ref<SpriteRenderer> mark;
};

/// The row of shots beside the gun, which slides on as they are fired.
class BulletChamberView : public Component {
public:
    static void Describe(Type<BulletChamberView>& type);

    void Initialize();
    void Dispose();

    void RestartBulletPositions(int bulletsUsed);
    void RefreshBulletsState(int bulletsUsed);
    void SetColorsRemaining(int bulletsUsed, const List<int>& values);
    /// The count includes the shot that has just been fired.
    void AnimateNextBullet(int bulletsUsed);

private:
    float XOf(int index) const;

    Inject<SceneObjectPool> _gameplayPool;
    Inject<IDuckColorsService> _colorService;
    Ref<Node> bulletParent;
    Ref<Node> selectedBase;
    float separation = 1;
    float animationTime = 0.2f;
    Ease animationEase = Ease::Linear;
    List<Ref<BulletView>> _bullets;
};

} // namespace game
