/*
 * Plays the claw machine's show by building tween sequences whose callbacks run later, as the
 * sequence reaches them. A catch first gives the prize widget its model, then chains reset, arm
 * down, ball caught, pause, arm up and opening, with the claw's release laid over the opening. The
 * arm's times are the lengths of the claw's clips. Putting the prize away is a separate sequence,
 * which reads the model that the catch left in the prize widget. Refreshing repaints the default
 * or premium look and does not touch the prize.
 */
#include "game/features/gachapon/ui/machine/GachaponMachineWidget.h"

#include "engine/animation/AnimationClip.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardWidget.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

using enum eGachaponMachineState;

DESCRIBE(GachaponMachineStateAnimationData) {
    FIELDS(_goingDownClip, _goingUpClip, _armGoesEmptyClip);
}

float GachaponMachineStateAnimationData::GoingDownDuration() const {
    return _goingDownClip->Length();
}

float GachaponMachineStateAnimationData::GoingUpDuration() const {
    return _goingUpClip->Length();
}

float GachaponMachineStateAnimationData::ArmGoesEmptyDuration() const {
    return _armGoesEmptyClip->Length();
}

DESCRIBE(GachaponMachineWidget) {
    INJECT(_currencyRewards);
    PARTS(_backgroundPattern, _gachaponRewardWidget);
    FIELDS(_stateAnimationData, _rewardParentDefault, _rewardParentFront, _rewardOpenedTarget);
    FIELDS(_armRect, _armParent, _armBottomTarget, _armHeightAtTop);
    FIELDS(_multiplierChasis, _multiplierLabel, _frameImage, _frameDefaultSprite, _framePremiumSprite, _screwDefault,
           _screwPremium);
    FIELDS(_clawBottomImages, _clawBottomDefaultSprite, _clawBottomPremiumSprite, _clawTopImages, _clawTopDefaultSprite,
           _clawTopPremiumSprite);
    FIELDS(_delayBeforeArmReturnsUp, _delayBeforeHideReward, _easeArmGoingDown, _easeArmGoingUp, _easeRewardPlacement);
}

void GachaponMachineWidget::SetInitState() {
    _stateAnimationData->Play(UP_EMPTY);
    _armRect->SetSize(AxisY, _armHeightAtTop);
    _gachaponRewardWidget->SetAsHidden();
    // OpenReward leaves the card under the front parent, so it has to come back to the default one
    // before the next catch.
    _gachaponRewardWidget->GetNode().SetParent(_rewardParentDefault->GetNode(), Keep::Local);
    _gachaponRewardWidget->RectTransf().SetAnchoredPosition(Vec2(0));
}

Sequence GachaponMachineWidget::PlayCatchBallAnimation(const Ref<IGachaponRewardUIModel>& rewardModel) {
    _gachaponRewardWidget->SetAsHidden(); // The last prize's card may still show, and may be of another kind.
    // The model must be set before the sequence is built, because OpenReward picks its duration by
    // the kind of prize.
    ShowModel(*_gachaponRewardWidget, rewardModel);

    const float downSeconds = _stateAnimationData->GoingDownDuration();
    const float upSeconds = _stateAnimationData->GoingUpDuration();
    // Counted from the start of the whole sequence. With 1 s down, a 0.5 s pause, 1 s up and a
    // ball that is gone after 0.2 s, the claw lets go at 2.7 s, while the opening starts at 2.5 s.
    const float letGoTime =
        downSeconds + _delayBeforeArmReturnsUp + upSeconds + _gachaponRewardWidget->BallDisappearTime();
    // The arm's height is a positive length, so the sign of the measured position is dropped: a y
    // of -640 gives a height of 640.
    const float depth = std::abs(UIRectUtils::GetElementPosInViewport(*_armBottomTarget, *_armParent, 0.5f, 1).y);
    return NewSequence()
        .AppendCallback({this, &GachaponMachineWidget::SetInitState})
        .Append(MoveArm(UP_EMPTY, DOWN_BALL_CATCHED, depth, downSeconds, _easeArmGoingDown))
        .AppendCallback({this, &GachaponMachineWidget::CatchBall})
        .AppendInterval(_delayBeforeArmReturnsUp)
        .Append(MoveArm(DOWN_BALL_CATCHED, UP_BALL_CATCHED, _armHeightAtTop, upSeconds, _easeArmGoingUp))
        .Append(OpenReward())
        .Insert(letGoTime, LetGoOfBall());
}

Sequence GachaponMachineWidget::PlayHideRewardAnimation() {
    const Sequence sequence = NewSequence();
    // Only a prize of resources has a counter to fly to; figures and managers just wait and
    // disappear. A prize must have been shown before, since its model is read here. The callback
    // keeps its own reference to that model, so the flight uses this prize even if the widget is
    // given another.
    if (const Ref<IGachaponRewardUIModel> prize = _gachaponRewardWidget->Model(); prize->Resource()) {
        sequence.AppendCallback({this, [this, prize] { FlyToCounter(*prize); }});
    }
    const auto putAway = [this] { _gachaponRewardWidget->SetAsHidden(); };
    return sequence.AppendInterval(_delayBeforeHideReward).AppendCallback({this, putAway});
}

void GachaponMachineWidget::InitializeInternal() {
    // The prize is hidden through its HIDDEN state, not by switching its node off: the widget
    // plays its state clips only while the node is active.
    _gachaponRewardWidget->GetNode().SetActive(true);
}

void GachaponMachineWidget::RefreshInternal() {
    RefreshPremiumState();
    RefreshMultiplier();
}

void GachaponMachineWidget::RefreshPremiumState() {
    const bool isPremium = _model->HasPremiumMachine();
    _frameImage->SetSprite(isPremium ? _framePremiumSprite : _frameDefaultSprite);
    for (const Ref<Image>& claw : _clawBottomImages) {
        claw->SetSprite(isPremium ? _clawBottomPremiumSprite : _clawBottomDefaultSprite);
    }
    for (const Ref<Image>& claw : _clawTopImages) {
        claw->SetSprite(isPremium ? _clawTopPremiumSprite : _clawTopDefaultSprite);
    }
    // The multiplier's holder goes with the premium screw, and the default screw takes the
    // opposite value, so just one screw shows.
    _multiplierChasis->SetActive(isPremium);
    _screwPremium->SetActive(isPremium);
    _screwDefault->SetActive(!isPremium);
}

void GachaponMachineWidget::RefreshMultiplier() {
    // Set on the default machine too, where the label's holder has been switched off.
    _multiplierLabel->SetText(NumberUtils::ToReadableValue(_model->Multiplier()));
}

// Starts the claw's clip and stretches the arm at the same moment. The width is read while the
// sequence is built and kept, so only the height changes. The callback copies both states, as it
// runs after this method has returned.
Sequence GachaponMachineWidget::MoveArm(eGachaponMachineState from, eGachaponMachineState to, float height,
                                        float seconds, Ease ease) {
    return NewSequence()
        .AppendCallback({this, [=, this] { _stateAnimationData->PlayTransition(from, to); }})
        .Append(Tweens::SizeDelta(*_armRect, {_armRect->SizeDelta().x, height}, seconds).SetEase(ease));
}

Sequence GachaponMachineWidget::OpenReward() {
    GachaponRewardWidget& card = *_gachaponRewardWidget;
    // Read while the sequence is built, so a target that moves during the show is not followed.
    const float targetHeight = _rewardOpenedTarget->GetNode().Position().y;
    return NewSequence()
        .AppendCallback({this, [this] { _gachaponRewardWidget->GetNode().SetParent(_rewardParentFront->GetNode()); }})
        .Append(card.OpenReward())
        .Join(Tweens::MoveY(card.Content(), targetHeight, card.OpenRewardDuration()).SetEase(_easeRewardPlacement));
}

// The interval makes this part as long as its clip. Inserted over the opening, it can thus prolong
// the whole sequence: if the ball is gone after 0.2 s, the clip lasts 1 s and the opening 0.9 s,
// the end comes 0.3 s later.
Sequence GachaponMachineWidget::LetGoOfBall() {
    return NewSequence()
        .AppendCallback({this, [this] { _stateAnimationData->PlayTransition(UP_BALL_CATCHED, UP_EMPTY); }})
        .AppendInterval(_stateAnimationData->ArmGoesEmptyDuration());
}

void GachaponMachineWidget::CatchBall() {
    _gachaponRewardWidget->SetAsBall();
    // The last opening moved the content up to its target, so it is put back to hang in the claw.
    _gachaponRewardWidget->Content().SetLocalPosition(Vec3(0));
}

void GachaponMachineWidget::FlyToCounter(const IGachaponRewardUIModel& prize) {
    // The resource is dereferenced unchecked, so this may run only for a prize that has one;
    // PlayHideRewardAnimation tests that before it adds the callback.
    _currencyRewards->ShowCurrencyReward({.CurrencyType = ResourceUtils::ToStaticId(*prize.Resource()),
                                          .Amount = prize.RewardAmount(),
                                          .Source = _gachaponRewardWidget->Content(),
                                          .IsAppearanceDelayed = true});
}

} // namespace game
