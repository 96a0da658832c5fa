/*
 * Turns the state of an order's model into the pose of its card. A refresh sets the state, and a
 * change of state plays the matching animation unless a transition already owns the card. The pool
 * starts the other animations itself and gets back sequences that last as long as the clips, so
 * that it can act when a card has gone. Both ways meet in the flag IsPlayingTransition, which the
 * animator's enter and finish reports switch on and off.
 */
#include "game/features/orders/ui/board/OrderWidget.h"

#include "engine/animation/AnimationClip.h"
#include "engine/animation/Animator.h"
#include "game/ui/animations/CinematicUIAnimation.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

using eCardState = IOrderWidgetUIModel::eState;

DESCRIBE(OrderStateAnimationData) {
    FIELDS(_discardAnimationClip, _unselectAnimationClip, _claimAnimationClip, _newOrderAnimationClip);
}

void OrderStateAnimationData::PlayClaimTransition() {
    PlayTransition(eCardState::COMPLETED, eCardState::HIDDEN);
}

void OrderStateAnimationData::PlayNewOrderTransition() {
    PlayTransition(eCardState::HIDDEN, eCardState::AVAILABLE);
}

float OrderStateAnimationData::DiscardLength() const {
    // The clip comes from the described fields and must be set there, as with the other lengths
    // below.
    return _discardAnimationClip->Length();
}

float OrderStateAnimationData::UnselectLength() const {
    return _unselectAnimationClip->Length();
}

float OrderStateAnimationData::ClaimLength() const {
    return _claimAnimationClip->Length();
}

float OrderStateAnimationData::NewOrderLength() const {
    return _newOrderAnimationClip->Length();
}

void OrderStateAnimationData::OnAnimationEnter(Animator& reporter, const AnimatorStateInfo&, int) {
    // Reports that come from another animator must not touch this card's flag.
    if (animator == &reporter) {
        IsPlayingTransition = true;
    }
}

void OrderStateAnimationData::OnAnimationFinished(Animator& reporter, const AnimatorStateInfo&, int) {
    if (animator == &reporter) {
        IsPlayingTransition = false;
    }
}

DESCRIBE(OrderWidget) {
    FIELDS(_stateAnimationData, _visibilityAnimation);
}

void OrderWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    // The animation belongs to this class and not to the base, so it has to be set up and disposed
    // of here by hand.
    _visibilityAnimation->Initialize();
}

void OrderWidget::DisposeInternal() {
    WidgetWithStates::DisposeInternal();
    _visibilityAnimation->Dispose();
}

void OrderWidget::SetListenerInternal(const Ref<IOrderWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // The cast gives null for OrderHiddenState, which has no buttons to hear.
        if (const Ref<OrderBaseState> face = state.As<OrderBaseState>()) {
            face->SetListener(listener);
        }
    }
}

void OrderWidget::RefreshInternal() {
    SetState(_model->State());
    // Makes a card easy to find in the node tree: slot "7" gives "7_OrderWidget".
    GetNode().SetName(_model->OrderId() + "_OrderWidget");
}

void OrderWidget::OnStateChanged() {
    // The first state must always be played, as the card has no pose before it. Later changes are
    // skipped while a transition runs: if a refresh finds HIDDEN during the claim clip, that clip
    // just plays on.
    if (IsFirstTimeStateSet() || !IsPlayingTransition()) {
        PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
    }
}

CinematicUIAnimation& OrderWidget::VisibilityAnimation() const {
    return *_visibilityAnimation;
}

void OrderWidget::HideInstantly() {
    _stateAnimationData->Play(eCardState::HIDDEN);
    // A step of zero seconds applies the hidden pose now, without waiting for the animator's next
    // update.
    _stateAnimationData->animator->Update(0);
}

// Returns no sequence, unlike those below: the chosen card stays, so there is no despawn to time.
void OrderWidget::PlaySelect() {
    _stateAnimationData->PlayTransition(eCardState::AVAILABLE, eCardState::WORKING);
}

Sequence OrderWidget::PlayUnselect() {
    return PlayFor(&OrderStateAnimationData::PlayUnselectTransition, _stateAnimationData->UnselectLength());
}

Sequence OrderWidget::PlayHideFromCompleted() {
    return PlayFor(&OrderStateAnimationData::PlayClaimTransition, _stateAnimationData->ClaimLength());
}

Sequence OrderWidget::PlayDiscard() {
    return PlayFor(&OrderStateAnimationData::PlayDiscardTransition, _stateAnimationData->DiscardLength());
}

Sequence OrderWidget::PlayNew() {
    return PlayFor(&OrderStateAnimationData::PlayNewOrderTransition, _stateAnimationData->NewOrderLength());
}

Sequence OrderWidget::PlayFor(void (OrderStateAnimationData::*transition)(), float seconds) {
    // The transition starts when the sequence reaches the callback, not when this method is
    // called, so a card inserted at 0.16 s starts then. The interval only holds the sequence open
    // while the animator plays the clip.
    return NewSequence().SetLink(*this).AppendCallback({_stateAnimationData.Get(), transition}).AppendInterval(seconds);
}

} // namespace game
