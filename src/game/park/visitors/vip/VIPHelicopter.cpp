/*
 * Flies an investor in and out and makes the offer on landing. The clip's collider event reports
 * the landing, which calls Offer; if the reward is still unknown then, VIPSystem calls Offer again
 * when the answer comes. A tap opens the popup, and Leave goes through VIPSystem, which starts the
 * flight out and removes the helicopter afterwards.
 */
#include "game/park/visitors/vip/VIPHelicopter.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/physics/Collider.h"
#include "engine/render/particles/ParticleSystem.h"
#include "game/base/kernel/cameras/ClickDetector.h"
#include "game/features/videos/ui/WatchVIPVideoPopup.h"
#include "game/hud/MainMenu.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float FlyOutSeconds = 10;

} // namespace

DESCRIBE(VIPHelicopter) {
    INJECT(_uiSystem, _vipSystem);
    FIELDS(_animator, _clickDetector, _glowParticles, _landedSound);
    METHODS(ShowGlow, HideGlow, OnVIPSlotReached, ForcePark);
}

void VIPHelicopter::Initialize() {
    // Clears what an earlier visit may have left in a pooled helicopter. It must run before
    // AddPassenger, whose passenger it would drop. The leaving flag is reset by PlayFlyInAnimation
    // instead.
    _hasLanded = _isClicked = _isBeingClaimed = false;
    _passengers.Clear();
    for (const Ref<FinishReporter>& reporter : _animator->GetBehaviours<FinishReporter>()) {
        reporter->listener = this;
    }
    _clickDetector->OnClicked.Clear();
    _clickDetector->OnClicked.Add({this, &VIPHelicopter::OnClicked});
    HideGlow();
}

Ref<Node> VIPHelicopter::WorldVisualPoint() const {
    return _clickDetector ? _clickDetector->GetNode() : GetNode();
}

void VIPHelicopter::ShowOffer() {
    ShowGlow();
    _uiSystem->GetMainMenu().ShowVipRewardWidget();
}

void VIPHelicopter::OnClicked() {
    // TakeTap is asked last, so a tap made while a popup or menu is open does not use up the
    // offer.
    if (_uiSystem->HasPopupVisible() || _uiSystem->HasMenuVisible() || !TakeTap()) {
        return;
    }
    HideGlow();
    WatchVIPVideoPopup::Open(*_uiSystem, this);
}

void VIPHelicopter::Leave() {
    _vipSystem->MakeHelicopterLeave();
}

void VIPHelicopter::PlayFlyInAnimation(const Action<>& onLanded) {
    SetIsLeaving(false);
    const auto land = [this, onLanded] {
        ShowGlow();
        _landedSound->Play();
        onLanded();
    };
    _onAnimationFinished = Action<>(this, land).Weakly();
}

void VIPHelicopter::PlayFlyOutAnimation(const Action<>& onGone) {
    SetIsLeaving(true);
    HideGlow();
    if (onGone) {
        StartRoutine(WaitUntilGone(onGone));
    }
}

void VIPHelicopter::SetIsLeaving(bool isLeaving) {
    _isLeaving = isLeaving;
    _animator->SetBool("goout", isLeaving);
}

// Counts a fixed 10 seconds from the start of the flight out and does not depend on a clip
// reporting its end.
Routine VIPHelicopter::WaitUntilGone(Action<> onGone) {
    co_await Seconds(FlyOutSeconds);
    onGone();
}

void VIPHelicopter::OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    std::exchange(_onAnimationFinished, nullptr)();
}

void VIPHelicopter::OnHelicopterLanded() {
    _hasLanded = true;
    // Offer resets the claim flag, so calling it during a claim would allow a second one.
    if (!_isBeingClaimed) {
        Offer();
    }
}

void VIPHelicopter::ShowGlow() {
    _glowParticles->Play();
}

void VIPHelicopter::HideGlow() {
    _glowParticles->Stop();
}

void VIPHelicopter::ForcePark() {
    _animator->Play("", 1);
}

DESCRIBE(VIPHelicopterAnimationEvents) {
    FIELDS(_collider, _helicopter);
    METHODS(EnableCollider, DisableCollider);
}

// This event is also the landing signal: without it _hasLanded stays false and Offer shows
// nothing.
void VIPHelicopterAnimationEvents::EnableCollider() {
    _collider->SetComponentEnabled(true);
    _helicopter->OnHelicopterLanded();
}

void VIPHelicopterAnimationEvents::DisableCollider() {
    _collider->SetComponentEnabled(false);
}

} // namespace game
