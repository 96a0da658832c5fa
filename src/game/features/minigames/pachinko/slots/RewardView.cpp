/*
 * Times how long a ball stays in a slot and reports the slot's reward when the wait is over.
 * Contact callbacks start and stop the timer, and OnUpdate advances it and notifies first the
 * ball, then the events emitter. A model must be set before a wait can run out, because OnUpdate
 * dereferences it.
 */
#include "game/features/minigames/pachinko/slots/RewardView.h"

#include "engine/core/locale/Format.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"
#include "game/features/minigames/pachinko/slots/RewardsDataService.h"
#include "game/features/minigames/pachinko/slots/RewardsEventsEmitter.h"

namespace game {
namespace {

bool IsBall(const Contact2D& contact) {
    return contact.other.GetNode().Tag() == BallController::Tag;
}

} // namespace

DESCRIBE(RewardView::RewardIconSetting) {
    FIELDS(name, icon);
}

DESCRIBE(RewardView::Settings) {
    FIELDS(iconPerRewardSetting);
}

Ref<Sprite> RewardView::Settings::GetSpriteForReward(const std::string& name) const {
    return iconPerRewardSetting.FindOrDefault([&](const auto& entry) { return entry.name == name; }).icon;
}

DESCRIBE(RewardView) {
    INJECT(_eventsEmitter, _dataService);
    FIELDS(multLabel, prizeFx, bombFx);
}

void RewardView::SetRewardModel(const Ref<IPachinkoRewardModel>& model) {
    // Drops the progress made toward the old model; a ball still inside is picked up again by
    // OnContactStay and starts from zero.
    Clear();
    _model = model;
    Refresh();
}

void RewardView::Refresh() {
    if (_model) {
        multLabel->SetText(Format("x{0}", _model->Multiplier()));
    }
}

void RewardView::Clear() {
    _isTargetInside = false;
    _triggerTimer.reset();
}

void RewardView::PlayPrizeFX() {
    prizeFx->Play();
}

void RewardView::PlayBombFX() {
    bombFx->Play();
}

void RewardView::OnContactEnter(const Contact2D& contact) {
    if (IsBall(contact)) {
        _isTargetInside = true;
        _rewardTrigger = contact.other.GetComponent<IRewardTriggerElement>();
        // A second ball takes over the trigger and restarts the wait.
        _triggerTimer = 0;
    }
}

void RewardView::OnContactStay(const Contact2D& contact) {
    // After a Clear, a ball that is still here sends no new enter event, so its stay has to start
    // the wait.
    if (!_isTargetInside) {
        OnContactEnter(contact);
    }
}

void RewardView::OnContactExit(const Contact2D& contact) {
    if (IsBall(contact)) {
        // Any ball that leaves stops the timer, even if another one was being timed.
        Clear();
    }
}

void RewardView::OnUpdate() {
    if (!_triggerTimer) {
        return;
    }
    *_triggerTimer += Time::DeltaTime();
    if (*_triggerTimer >= _dataService->GetTimeInsideNeededForReward()) {
        // Stopped before the callbacks, while _isTargetInside stays true, so OnContactStay does
        // not start it again and the same stay is not paid twice.
        _triggerTimer.reset();
        if (_rewardTrigger) {
            _rewardTrigger->OnRewardTrigger(*_model);
        }
        _eventsEmitter->OnRewardTriggered(_model);
    }
}

} // namespace game
