/*
 * Moves a prize from closed ball to opened card. The kind of prize selects the opened state, and
 * that state selects the clip whose length times the opening, so callers can line up their own
 * tweens with it. State changes play their clip only while the widget is active. A model must be
 * set before a prize is opened or its duration asked for.
 */
#include "game/features/gachapon/ui/machine/GachaponRewardWidget.h"

#include "engine/animation/AnimationClip.h"
#include "engine/ui/RectTransform.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

DESCRIBE(GachaponRewardStateAnimationData) {
    FIELDS(_toResourceClip, _toGeneratorManagerClip, _toCollectibleManagerClip);
}

float GachaponRewardStateAnimationData::OpenDuration(eGachaponRewardState openedState) const {
    switch (openedState) {
    case eGachaponRewardState::COLLECTIBLE:
        return _toCollectibleManagerClip->Length();
    case eGachaponRewardState::GENERATOR_MANAGER:
        return _toGeneratorManagerClip->Length();
    // Prizes of an unexpected kind open as a resource, so they are timed by its clip too.
    default:
        return _toResourceClip->Length();
    }
}

DESCRIBE(GachaponRewardWidget) {
    FIELDS(_stateAnimationData, _contentRectTransf, _ballDisappearTime);
}

// The state changes when the sequence gets here, but the interval is fixed while it is built.
// Changing the model in between could pair one kind's card with another kind's time.
Sequence GachaponRewardWidget::OpenReward() {
    return NewSequence()
        .AppendCallback({this, [this] { SetState(OpenedState()); }})
        .AppendInterval(OpenRewardDuration());
}

float GachaponRewardWidget::OpenRewardDuration() const {
    return _stateAnimationData->OpenDuration(OpenedState());
}

RectTransform& GachaponRewardWidget::RectTransf() const {
    return *GetComponent<RectTransform>();
}

Node& GachaponRewardWidget::Content() const {
    return _contentRectTransf->GetNode();
}

void GachaponRewardWidget::OnStateChanged() {
    // In an inactive hierarchy the state still changes, but without its clip.
    if (GetNode().IsActiveInHierarchy()) {
        PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
    }
}

eGachaponRewardState GachaponRewardWidget::OpenedState() const {
    switch (_model->GachaType()) {
    case GachaType::GENERATOR_MANAGER:
        return eGachaponRewardState::GENERATOR_MANAGER;
    case GachaType::COLLECTIBLE:
        return eGachaponRewardState::COLLECTIBLE;
    default:
        return eGachaponRewardState::RESOURCE;
    }
}

} // namespace game
