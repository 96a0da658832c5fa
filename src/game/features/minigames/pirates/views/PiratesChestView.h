/*
 * Declares a chest's view together with the component that hears its touches and the interfaces
 * between them. The animations work with chests through IPiratesChestView alone, while
 * PiratesChestView also takes the touches and the end of its animations. Its model and emitter
 * come with SetData, and Dispose lets go of the model.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "engine/ui/events/ColliderExitHandler.h"
#include "engine/ui/events/PointerEvent.h"
#include "game/base/kernel/feedback/AnimationReporters.h"

namespace engine {
class WorldLabel;
}

namespace game {

class IPirateChestDarkenerComponent;
class IPiratesChestEventsEmitter;
class IPiratesChestModel;

/// Hears the player's touches on a chest.
class IPiratesChestListener : public virtual Object {
public:
    virtual void OnChestClickedDown() = 0;
    virtual void OnChestClickedUp() = 0;
    virtual void OnChestClickedExit() = 0;
};

/// Passes on the touches on a chest's collider.
class PiratesChestListener : public Component, public IColliderPressHandler, public IColliderExitHandler {
public:
    void SetListener(const Ref<IPiratesChestListener>& listener) { _listener = listener; }

    void OnColliderDown() override;
    void OnColliderUp() override;
    void OnColliderExit() override;

private:
    // Weak because the view holds this component by Ref and sets itself as the listener; two
    // strong links would keep each other alive.
    Weak<IPiratesChestListener> _listener;
};

/// A chest on the beach.
class IPiratesChestView : public virtual Object {
public:
    virtual void Initialize() = 0;

    virtual Node& SceneObject() const = 0;
    virtual Node& PointsSource() const = 0;

    /// Does nothing to the chest that the player has picked. Only an animated opening reports its end.
    virtual void OpenChest(bool instant, bool isSimulated) = 0;
    virtual void CloseChest() = 0;
    virtual void SetDarkened(bool darkened) = 0;
};

class PiratesChestView : public Component,
                         public IPiratesChestView,
                         public IPiratesChestListener,
                         public IAnimationFinishListener {
public:
    static void Describe(Type<PiratesChestView>& type);

    void Initialize() override;
    void SetData(const Ref<IPiratesChestModel>& model, IPiratesChestEventsEmitter& emitter);
    // Ends the use that SetData began: it undoes the dimming, stops the points' move and cuts the
    // link to the touches.
    void Dispose();

    Node& SceneObject() const override;
    Node& PointsSource() const override;
    Node& PointsContent() const;

    void OpenChest(bool instant, bool isSimulated) override;
    void CloseChest() override;
    void SetDarkened(bool darkened) override;

    void OnChestClickedDown() override;
    void OnChestClickedUp() override;
    // A finger that slides off the chest calls the press off, even if it is lifted over the chest
    // again.
    void OnChestClickedExit() override { _canOpen = false; }
    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

private:
    Routine ShowChestResult();
    Routine ShowResultAndReport();
    Sequence MoveResult(float height, float scale, float seconds, Ease ease);

    Ref<PiratesChestListener> _chest;
    Ref<Animator> _animator;
    Ref<Node> _successContent;
    Ref<Node> _failContent;
    Ref<Node> _pointsSource;
    Ref<Node> _pointsContent;
    Ref<WorldLabel> _pointsLabel;
    // The local height that the points rise to from zero; closing the chest brings them back down.
    float _pointsContentHeight = 25;
    float _showResultDuration = 0.4f;

    // Null before SetData and after Dispose.
    Ref<IPiratesChestModel> _model;
    Weak<IPiratesChestEventsEmitter> _emitter;
    List<Ref<IPirateChestDarkenerComponent>> _darkenerComponents;
    Sequence _resultMove;
    // True between a press on a closed chest and the finger's leaving it; the release reads it.
    bool _canOpen = false;
};

} // namespace game
