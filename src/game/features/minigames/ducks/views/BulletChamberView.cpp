/*
 * Shows the shots of a line as a row of pooled paint balls, and slides the row so that the next
 * shot comes to the parent's resting place. Initialize takes one bullet for each selected colour,
 * and Dispose returns them. The number of shots used is not kept here: callers pass it in each
 * time.
 */
#include "game/features/minigames/ducks/views/BulletChamberView.h"

#include "engine/animation/Animator.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/minigames/ducks/DuckColorsService.h"
#include "game/features/minigames/ducks/DuckSettings.h"

namespace game {

DESCRIBE(BulletView) {
    FIELDS(animator, meshRenderer, mark);
}

void BulletView::SetState(eBulletState state) {
    animator->GetNode().SetActive(state != eBulletState::Used);
    if (state == eBulletState::Loaded) {
        animator->SetTrigger("next");
    } else {
        animator->Rebind();
    }
}

void BulletView::SetPaint(const ShotSettings& paint) {
    meshRenderer->SetTint(paint.color);
    mark->SetSprite(paint.mark);
}

DESCRIBE(BulletChamberView) {
    INJECT(_colorService);
    FIELDS(bulletParent, selectedBase, separation, animationTime, animationEase);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

void BulletChamberView::Initialize() {
    for (int value = 0; value < _colorService->ColorsSelectedIndices().Count(); ++value) {
        const Ref<BulletView> bullet =
            _bullets.Add(_gameplayPool->Provide<BulletView>(DuckConstants::DUCK_BULLET_VIEW));
        bullet->GetNode().SetParent(bulletParent, Keep::Local);
        bullet->GetNode().SetLocalPosition({XOf(value), 0, 0});
        bullet->SetPaint(_colorService->PaintOf(value));
    }
    RestartBulletPositions(0);
}

void BulletChamberView::Dispose() {
    // The list is emptied as it is read, so a second Dispose returns nothing twice.
    for (const Ref<BulletView>& bullet : std::exchange(_bullets, {})) {
        _gameplayPool->unloadObject(bullet->GetNode());
    }
}

void BulletChamberView::RestartBulletPositions(int bulletsUsed) {
    selectedBase->SetActive(true);
    // A slide still running would overwrite the position set on the next line.
    Tweens::Kill(*bulletParent);
    // The row moves against the bullets' own offsets: with a separation of 1 and 2 shots used, the
    // parent goes to -2, which brings bullet 2 to 0.
    bulletParent->SetLocalPosition({-XOf(bulletsUsed), 0, 0});
}

void BulletChamberView::RefreshBulletsState(int bulletsUsed) {
    for (int index = 0; index < _bullets.Count(); ++index) {
        const eBulletState unused = index == bulletsUsed ? eBulletState::Loaded : eBulletState::Available;
        _bullets[index]->SetState(index < bulletsUsed ? eBulletState::Used : unused);
    }
}

void BulletChamberView::SetColorsRemaining(int bulletsUsed, const List<int>& values) {
    for (int index = bulletsUsed; index < _bullets.Count(); ++index) {
        // The values cover unfired shots only. With 2 used, bullet 2 takes values[0] and bullet 3
        // takes values[1], so the list needs an entry for each bullet left.
        _bullets[index]->SetPaint(_colorService->PaintOf(values[index - bulletsUsed]));
    }
}

void BulletChamberView::AnimateNextBullet(int bulletsUsed) {
    // Puts the row where the previous shot left it, even if that slide was cut short. For the
    // third shot it starts at 2 separations and slides to 3.
    RestartBulletPositions(bulletsUsed - 1);
    selectedBase->SetActive(bulletsUsed < _bullets.Count());
    RefreshBulletsState(bulletsUsed);
    Tweens::LocalMoveX(*bulletParent, -XOf(bulletsUsed), animationTime).SetEase(animationEase);
}

float BulletChamberView::XOf(int index) const {
    return separation * static_cast<float>(index);
}

} // namespace game
