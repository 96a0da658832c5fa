#pragma once

#include "engine/tween/Tween.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class AnimationClip;
class RectTransform;
} // namespace engine

namespace game {

enum class eGachaponRewardState { HIDDEN, BALL, RESOURCE, GENERATOR_MANAGER, COLLECTIBLE };

ENUM_NAMES(eGachaponRewardState, HIDDEN, BALL, RESOURCE, GENERATOR_MANAGER, COLLECTIBLE);

/// The clips in which the ball opens.
class GachaponRewardStateAnimationData : public StateAnimationData<eGachaponRewardState> {
public:
    static void Describe(Type<GachaponRewardStateAnimationData>& type);

    /// In seconds.
    float OpenDuration(eGachaponRewardState openedState) const;

private:
    Ref<AnimationClip> _toResourceClip;
    Ref<AnimationClip> _toGeneratorManagerClip;
    Ref<AnimationClip> _toCollectibleManagerClip;
};

/// A prize of the gachapon: nothing, a closed ball, or the card of what was in it.
class GachaponRewardWidget : public WidgetWithStates<IGachaponRewardUIModel> {
public:
    static void Describe(Type<GachaponRewardWidget>& type);

    void SetAsHidden() { SetState(eGachaponRewardState::HIDDEN); }
    void SetAsBall() { SetState(eGachaponRewardState::BALL); }
    Sequence OpenReward();

    // In seconds, from the moment that it starts to open.
    float OpenRewardDuration() const;
    float BallDisappearTime() const { return _ballDisappearTime; }

    RectTransform& RectTransf() const;
    /// What moves when it opens.
    Node& Content() const;

protected:
    void RefreshInternal() override { RefreshCurrentState(); }
    void OnStateChanged() override;

private:
    /// A prize of an unexpected kind opens as a resource.
    eGachaponRewardState OpenedState() const;

    Ref<GachaponRewardStateAnimationData> _stateAnimationData;
    Ref<RectTransform> _contentRectTransf;
    float _ballDisappearTime = 0;
};

} // namespace game
