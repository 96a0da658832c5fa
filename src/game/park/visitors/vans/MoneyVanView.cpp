/*
 * Plays a van's visit at its place. The animator's IsParked flag drives the clips, and the binder
 * reports taps and the end of each clip. Both ways of driving first make the van untappable; the
 * end of parking in makes it tappable again. A tap that counts plays the effect and a sound and
 * goes on to the listeners of OnClicked.
 */
#include "game/park/visitors/vans/MoneyVanView.h"

#include "engine/animation/Animator.h"
#include "engine/render/particles/ParticleSystem.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/park/visitors/cars/CarAnimatorBinder.h"
#include "game/park/visitors/cars/VehicleTaps.h"

namespace game {
namespace {

constexpr const char* IsParked = "IsParked";
constexpr int CollectSoundVariants = 4;

} // namespace

DESCRIBE(MoneyVanView) {
    INJECT(audioSystem);
    FIELDS(animatorBinder, clickedFx);
}

void MoneyVanView::InitializeInternal() {
    animatorBinder->OnClicked = Action<>(this, &MoneyVanView::OnMouseDown).Weakly();
    animatorBinder->OnParkInFinished = Action<>(this, &MoneyVanView::OnParkedInFinished).Weakly();
    animatorBinder->OnParkOutFinished = Action<>(this, &MoneyVanView::OnParkedOutFinished).Weakly();
}

void MoneyVanView::GoToParkingSlot(const Action<>& onFinished) {
    _isInteractable = false;
    OnParkInFinishedAction = onFinished;
    animatorBinder->Animator->SetBool(IsParked, true);
}

// Reports the arrival itself instead of waiting for the clip. GoToParkingSlot must come first,
// since the van becomes tappable only if IsParked is already set.
void MoneyVanView::FinishTravelToParkingSlotInstantly() {
    animatorBinder->Animator->Play("ParkIn", 1);
    OnParkedInFinished();
}

void MoneyVanView::OnParkedInFinished() {
    // The end of the clip may come after the van was put there at once, and even after it was tapped.
    _isInteractable = animatorBinder->Animator->GetBool(IsParked);
    // The callback is emptied before it runs, so a second report of the same arrival cannot run it
    // again.
    std::exchange(OnParkInFinishedAction, nullptr)();
}

void MoneyVanView::LeaveParkingSlot(const Action<>& onFinished) {
    _isInteractable = false;
    OnParkOutFinishedAction = onFinished;
    animatorBinder->Animator->SetBool(IsParked, false);
}

void MoneyVanView::OnMouseDown() {
    if (!_isInteractable || !IsVehicleTapAllowed(GetNode())) {
        return;
    }
    clickedFx->Play();
    audioSystem->Play("collect_truck_" + std::to_string(Random::Range(1, CollectSoundVariants + 1)));
    OnClicked(*this);
}

Ref<Node> MoneyVanView::VisualElement() const {
    return animatorBinder->GetNode();
}

Vec3 MoneyVanView::VisualWorldPoint() const {
    return animatorBinder->Animator->GetNode().Position();
}

} // namespace game
