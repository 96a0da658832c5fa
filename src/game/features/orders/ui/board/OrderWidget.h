/*
 * Declares the card of the orders board and the animation data behind it. OrderWidget gets its
 * model, listener and faces from WidgetWithStates and passes requests for animation on to
 * OrderStateAnimationData. That class sets off the animator, hears its reports and knows how long
 * the clips last. The card's Play methods join a transition to its length, which lets the pool
 * line cards up and remove them in time.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/orders/ui/board/OrderStates.h"
#include "game/ui/widgets/base/StateAnimationData.h"

namespace engine {
class AnimationClip;
} // namespace engine

namespace game {

class CinematicUIAnimation;

/// The animator of an order's card, with the lengths of the clips that the board waits for.
class OrderStateAnimationData : public StateAnimationData<IOrderWidgetUIModel::eState>,
                                public IAnimationEnterListener,
                                public IAnimationFinishListener {
public:
    // Unselect and discard both go from AVAILABLE to HIDDEN. A pair of states could not tell them
    // apart, so each has a trigger of its own, while the other transitions are named by their
    // states.
    static constexpr const char* TRIGGER_UNSELECT = "ToHiddenFromAvailableUnselected";
    static constexpr const char* TRIGGER_REFRESH = "ToHiddenFromAvailableRefresh";

    static void Describe(Type<OrderStateAnimationData>& type);

    void PlayUnselectTransition() { SetAnimatorTrigger(TRIGGER_UNSELECT); }
    void PlayDiscardTransition() { SetAnimatorTrigger(TRIGGER_REFRESH); }
    void PlayClaimTransition();
    void PlayNewOrderTransition();

    // In seconds.
    float DiscardLength() const;
    float UnselectLength() const;
    float ClaimLength() const;
    float NewOrderLength() const;

    void OnAnimationEnter(Animator& reporter, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnAnimationFinished(Animator& reporter, const AnimatorStateInfo& stateInfo, int layerIndex) override;

    // Set by the animator's reports, and by the pool for cards that still wait for their turn to
    // appear.
    bool IsPlayingTransition = false;

protected:
    // A card disabled in the middle of a clip would otherwise keep the flag and ignore changes of
    // state when it is used again.
    void OnDisable() override { IsPlayingTransition = false; }

private:
    // The clips are read only for their lengths. Each must be the one its transition plays, or the
    // board waits too long or removes a card too early.
    Ref<AnimationClip> _discardAnimationClip;
    Ref<AnimationClip> _unselectAnimationClip;
    Ref<AnimationClip> _claimAnimationClip;
    Ref<AnimationClip> _newOrderAnimationClip;
};

/// One card of the board.
class OrderWidget : public WidgetWithStates<IOrderWidgetUIModel, IOrderWidgetEventsListener> {
public:
    static void Describe(Type<OrderWidget>& type);

    /// While one plays, it owns the pose, and a change of state starts no other.
    bool IsPlayingTransition() const { return _stateAnimationData->IsPlayingTransition; }
    // Lets the pool claim the pose before the animator reports anything, as PlayNewOrders does.
    void SetIsPlayingTransition(bool isPlaying) { _stateAnimationData->IsPlayingTransition = isPlaying; }
    CinematicUIAnimation& VisibilityAnimation() const;

    void HideInstantly();
    void PlaySelect();
    // Each lasts as long as its clip.
    Sequence PlayUnselect();
    Sequence PlayHideFromCompleted();
    Sequence PlayDiscard();
    Sequence PlayNew();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SetListenerInternal(const Ref<IOrderWidgetEventsListener>& listener) override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    // Starts the transition and lasts for the given seconds. The method must belong to
    // OrderStateAnimationData, on which it is called.
    Sequence PlayFor(void (OrderStateAnimationData::*transition)(), float seconds);

    Ref<OrderStateAnimationData> _stateAnimationData;
    Ref<CinematicUIAnimation> _visibilityAnimation;
};

} // namespace game
