/*
 * Draws the duck booth from the model and plays its shots. Refresh fits the camera bounds,
 * chamber, gun colour and backdrop to the current state, while the shelf methods place finished
 * lines by their child order. All heights follow from the number of children under
 * cachedLinesParent, so a line has to be parented there before anything is refreshed or reordered.
 * AnimateDiscover hands the shot to the gun, whose delayed callback refreshes the duck, plays its
 * effect and then tells the caller.
 */
#include "game/features/minigames/ducks/views/DuckGameView.h"

#include "engine/render/Camera.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/minigames/ducks/DuckColorsService.h"
#include "game/features/minigames/ducks/DuckGameModel.h"
#include "game/features/minigames/ducks/DuckSettings.h"
#include "game/features/minigames/ducks/views/BulletChamberView.h"
#include "game/features/minigames/ducks/views/DuckCameraController.h"
#include "game/features/minigames/ducks/views/DuckSlotView.h"
#include "game/features/minigames/ducks/views/DucksGunView.h"

namespace game {
namespace {

constexpr float FxSeconds = 0.5f;
constexpr float RaiseSeconds = 0.35f;
// Added to the duck's world position: a duck at (1, 2, 0) gets its effect at (1, 2.3, -2).
constexpr Vec3 BeforeTheDuck{0, 0.3f, -2};

} // namespace

DESCRIBE(DuckGameView) {
    INJECT(_colorService);
    FIELDS(cachedLinesParent, currentLineParent, widhtSize, separationBetweenCachedLines, camera, bulletsView, gun,
           background, backgroundMinSize, sign, originPointsPivot);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

void DuckGameView::Initialize() {
    bulletsView->Initialize();
}

void DuckGameView::Dispose() {
    // The list is emptied before the kills, so a second Dispose finds no shots and a change to
    // _shots can't upset the loop.
    for (const Sequence& shot : std::exchange(_shots, {})) {
        shot.Kill();
    }
    _raising.Kill();
    bulletsView->Dispose();
}

void DuckGameView::Refresh() {
    camera->SetBoundaries(widhtSize, TotalSize());
    bulletsView->RestartBulletPositions(_model->BulletsUsed());
    bulletsView->RefreshBulletsState(_model->BulletsUsed());
    bulletsView->SetColorsRemaining(_model->BulletsUsed(), _model->SlotsValuesAvailable());
    RefreshGun();
    // The backdrop grows by the height of the shelves and moves up by half of it, which keeps the
    // lower edge of a centred sprite in place. With two shelves 3 apart the height goes from 15 to
    // 21 and the centre to 3, so the edge stays at -7.5.
    background->SetSize(backgroundMinSize + Vec2(0, TotalSize()));
    background->GetNode().SetLocalPosition({0, TotalSize() / 2, 0});
}

void DuckGameView::RefreshGun() {
    // Once no values are left the gun keeps its last colour, as there is no first value to take.
    if (!_model->SlotsValuesAvailable().IsEmpty()) {
        gun->SetSilencerColor(ColorIndexOf(_model->SlotsValuesAvailable().First()));
    }
}

void DuckGameView::OrderCachedLines() {
    const List<Ref<Node>> lines = cachedLinesParent->Children();
    for (int index = 0; index < lines.Count(); ++index) {
        lines[index]->SetLocalPosition({0, HeightOfShelf(index), 0});
    }
    sign->SetLocalScale(Vec3(lines.IsEmpty() ? 1 : 0));
}

void DuckGameView::RaiseCachedLines() {
    const List<Ref<Node>> lines = cachedLinesParent->Children();
    // An earlier raise is stopped first, or two tweens would move the same lines towards different
    // heights.
    _raising.Kill();
    _raising = NewSequence().SetLink(*this).Append(Tweens::Scale(*sign, 0.0f, RaiseSeconds));
    for (int index = 0; index < lines.Count(); ++index) {
        // Inserted at time 0, so the lines move together and while the sign shrinks, not one after
        // another.
        _raising.Insert(0, Tweens::LocalMoveY(*lines[index], HeightOfShelf(index), RaiseSeconds));
    }
}

void DuckGameView::AimToTarget(const Node& target) {
    gun->AimToTarget(target);
}

void DuckGameView::ResetAim() {
    gun->ResetAim();
}

void DuckGameView::AnimateDiscover(int slotIndex, int bulletsUsed, int value, bool succeed, const Action<>& onShoot) {
    const auto land = [this, slotIndex, value, succeed, onShoot] {
        // The duck is looked up when the shot lands, not when it is fired, so the line shot at
        // must still be the current one by then.
        DuckSlotView& slot = _model->CurrentLine()->SlotAt(slotIndex).View();
        slot.Refresh();
        PlayFxDiscover(_colorService->PaintOf(value), succeed, slot.SuccessRoot());
        onShoot();
    };
    _shots.Add(gun->Shot(ColorIndexOf(value), {this, land}));
    bulletsView->AnimateNextBullet(bulletsUsed);
}

float DuckGameView::HeightOfShelf(int index) const {
    return TotalSize() - separationBetweenCachedLines * static_cast<float>(index);
}

float DuckGameView::TotalSize() const {
    return separationBetweenCachedLines * static_cast<float>(cachedLinesParent->Children().Count());
}

Ref<Camera> DuckGameView::DuckCamera() const {
    return camera->CurrentCamera();
}

Node& DuckGameView::CurrentLineParent() const {
    return *currentLineParent;
}

Node& DuckGameView::CachedLinesParent() const {
    return *cachedLinesParent;
}

Node& DuckGameView::OriginPointsPivot() const {
    return *originPointsPivot;
}

int DuckGameView::ColorIndexOf(int value) const {
    // A slot value is a position in the list of selected colours, and the gun wants the index
    // stored there. If the selection is {4, 0, 2}, value 0 gives colour 4.
    return ArrayUtils::SafeGet(_colorService->ColorsSelectedIndices(), value);
}

void DuckGameView::PlayFxDiscover(const ShotSettings& paint, bool succeed, const Node& duck) {
    const Ref<ParticleSystem> fx =
        _gameplayPool->Provide<ParticleSystem>((succeed ? paint.succeedFx : paint.failedFx)->Name());
    fx->GetNode().SetPosition(duck.Position() + BeforeTheDuck);
    // Set on each use, because the pool finds effects by name and a reused one may still carry
    // another paint's colour.
    fx->SetStartColor(paint.color);
    fx->Play();
    Tweens::After(FxSeconds, {this, [this, fx] { _gameplayPool->unloadObject(fx->GetNode()); }}).SetLink(*this);
}

} // namespace game
