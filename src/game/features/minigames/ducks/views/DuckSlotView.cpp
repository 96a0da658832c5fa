/*
 * Shows a duck in the look that matches its state and turns touches into slot events. Collider
 * events reach a look, which passes them to its listener; DuckSlotView makes itself the listener
 * of the covered look alone, then reports selection, shot and unselection to the emitter by slot
 * index. SetData must come before the other calls that read the model or the emitter.
 */
#include "game/features/minigames/ducks/views/DuckSlotView.h"

#include "engine/animation/Animator.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/ui/events/EventSystem.h"
#include "game/features/minigames/ducks/DuckColorsService.h"
#include "game/features/minigames/ducks/DuckSettings.h"

namespace game {

DESCRIBE(SlotStateView) {
    FIELDS(State, sprite, body);
}

void SlotStateView::SetColor(Color color) {
    body->SetTint(color);
}

void SlotStateView::SetSprite(const Ref<Sprite>& shown) {
    sprite->SetSprite(shown);
}

void SlotStateView::OnColliderDown() {
    if (_listener) {
        _listener->OnMouseDown();
    }
}

void SlotStateView::OnColliderClick() {
    if (_listener) {
        _listener->OnMouseUp();
    }
}

void SlotStateView::OnColliderExit() {
    if (_listener) {
        _listener->OnMouseExit();
    }
}

DESCRIBE(DuckSlotView) {
    INJECT(_colorsService);
    FIELDS(stateViews, animator, successRoot);
}

void DuckSlotView::SetData(const Ref<IDuckSlotModel>& model, IDucksSlotEventsEmitter& emitter) {
    _model = model;
    _emitter = emitter;
    // A press made on the previous slot must not count as a shot at the new one.
    _canShoot = false;
    successRoot->SetLocalScale(Vec3(1));
    SlotStateView& covered = LookOf(eDuckSlotState::Covered);
    covered.SetListener(*this);
    covered.GetNode().SetName(fmt::format("Duck{}", model->SlotIndex() + 1));
    Refresh();
}

void DuckSlotView::Refresh() {
    const eDuckSlotState state = _model->State();
    for (const Ref<SlotStateView>& look : stateViews) {
        look->GetNode().SetActive(look->State == state);
    }
    const ShotSettings& paint = _colorsService->PaintOf(_model->TriedValue());
    if (state == eDuckSlotState::Succeed) {
        // Only a success tints the body as well; a failure just gets its splatter.
        LookOf(state).SetColor(paint.color);
        LookOf(state).SetSprite(paint.mark);
        animator->SetTrigger("success");
    } else if (state == eDuckSlotState::Failed) {
        LookOf(state).SetSprite(paint.splatter);
        animator->SetTrigger("failed");
    } else {
        // Resets the animator, so that a duck which is covered again doesn't keep the pose of an
        // earlier success or failure.
        animator->Rebind();
    }
}

void DuckSlotView::ShowAsSelected() {
    animator->SetBool("selected", true);
}

void DuckSlotView::ShowAsUnselected() {
    animator->SetBool("selected", false);
}

Node& DuckSlotView::SuccessRoot() const {
    return *successRoot;
}

void DuckSlotView::OnMouseDown() {
    // A press arms the duck and leaving it disarms it, so a release fires only if the pointer
    // stayed on the duck in between.
    _canShoot = true;
    _emitter->OnSlotSelected(_model->SlotIndex());
}

void DuckSlotView::OnMouseUp() {
    if (_canShoot && !EventSystem::IsPointerOverUI()) {
        _emitter->OnSlotShooted(_model->SlotIndex());
    }
}

void DuckSlotView::OnMouseExit() {
    _canShoot = false;
    _emitter->OnSlotUnselected(_model->SlotIndex());
}

SlotStateView& DuckSlotView::LookOf(eDuckSlotState state) const {
    // The result is dereferenced, so stateViews has to hold a look for each state asked for:
    // Covered, Succeed and Failed.
    return *stateViews.FindOrDefault([state](const auto& look) { return look->State == state; });
}

} // namespace game
