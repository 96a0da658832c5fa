#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/features/gachapon/ui/machine/GachaponMachineUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/StateAnimationData.h"

namespace engine {
class AnimationClip;
class Image;
class Label;
class RectTransform;
class Sprite;
} // namespace engine

namespace game {

class CurrencyRewardsUseCases;
class GachaponRewardWidget;
class IGachaponRewardUIModel;
class ParallaxEffect;

enum class eGachaponMachineState { UP_EMPTY, DOWN_BALL_CATCHED, UP_BALL_CATCHED };

ENUM_NAMES(eGachaponMachineState, UP_EMPTY, DOWN_BALL_CATCHED, UP_BALL_CATCHED);

/// The claw's clips, whose lengths time the arm.
class GachaponMachineStateAnimationData : public StateAnimationData<eGachaponMachineState> {
public:
    static void Describe(Type<GachaponMachineStateAnimationData>& type);

    float GoingDownDuration() const;
    float GoingUpDuration() const;
    float ArmGoesEmptyDuration() const;

private:
    Ref<AnimationClip> _goingDownClip;
    Ref<AnimationClip> _goingUpClip;
    Ref<AnimationClip> _armGoesEmptyClip;
};

class IGachaponMachineWidgetEventsListener : public virtual Object {};

/// The claw machine: the claw goes down, comes up with a ball, and drops it in front, where it opens on the prize.
class GachaponMachineWidget : public BaseWidgetOf<IGachaponMachineUIModel, IGachaponMachineWidgetEventsListener> {
public:
    static void Describe(Type<GachaponMachineWidget>& type);

    /// The claw is up and empty, and no prize shows.
    void SetInitState();
    Sequence PlayCatchBallAnimation(const Ref<IGachaponRewardUIModel>& rewardModel);
    /// A resource, which the caller has held back from its counter, flies there first.
    Sequence PlayHideRewardAnimation();

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    void RefreshPremiumState();
    void RefreshMultiplier();

    Sequence MoveArm(eGachaponMachineState from, eGachaponMachineState to, float height, float seconds, Ease ease);
    Sequence OpenReward();
    Sequence LetGoOfBall();
    void CatchBall();
    void FlyToCounter(const IGachaponRewardUIModel& prize);

    Inject<CurrencyRewardsUseCases> _currencyRewards;

    Ref<ParallaxEffect> _backgroundPattern;
    Ref<GachaponMachineStateAnimationData> _stateAnimationData;

    // The prize hangs in the claw, and is then shown in front of the machine.
    Ref<GachaponRewardWidget> _gachaponRewardWidget;
    Ref<RectTransform> _rewardParentDefault;
    Ref<RectTransform> _rewardParentFront;
    Ref<RectTransform> _rewardOpenedTarget;

    // The arm grows downwards from the top of its parent.
    Ref<RectTransform> _armRect;
    Ref<RectTransform> _armParent;
    Ref<RectTransform> _armBottomTarget;
    float _armHeightAtTop = 0;

    // What differs on the premium machine.
    Ref<Node> _multiplierChasis;
    Ref<Label> _multiplierLabel;
    Ref<Image> _frameImage;
    Ref<Sprite> _frameDefaultSprite;
    Ref<Sprite> _framePremiumSprite;
    Ref<Node> _screwDefault;
    Ref<Node> _screwPremium;
    List<Ref<Image>> _clawBottomImages;
    Ref<Sprite> _clawBottomDefaultSprite;
    Ref<Sprite> _clawBottomPremiumSprite;
    List<Ref<Image>> _clawTopImages;
    Ref<Sprite> _clawTopDefaultSprite;
    Ref<Sprite> _clawTopPremiumSprite;

    // Delays are in seconds.
    float _delayBeforeArmReturnsUp = 0;
    float _delayBeforeHideReward = 0;
    Ease _easeArmGoingDown = Ease::InOutSine;
    Ease _easeArmGoingUp = Ease::InOutSine;
    Ease _easeRewardPlacement = Ease::OutCubic;
};

} // namespace game
