#pragma once

#include "game/features/rewards/ui/RewardsMenu.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class AnimationClip;
class Animator;
class Image;
class Sprite;
} // namespace engine

namespace game {

class RewardsMenuUISettings;

/// What happens behind the rewards in one kind of presentation.
class RewardsBackgroundBaseState : public StateWidget<IRewardsMenuModel> {
public:
    void SetReward(const Ref<IRewardUIModel>& reward);

    virtual Sequence PlayStartAnimation() = 0;
    virtual Sequence PlayNextRewardAnimation() = 0;

protected:
    virtual void SetRewardInternal(const Ref<IRewardUIModel>& reward) {}

    Ref<IRewardUIModel> _rewardUIModel;
};

/// Stands still.
class RewardsBackgroundBasicState : public StateFor<RewardsBackgroundBaseState, eRewardsMenuType::BASIC> {
public:
    Sequence PlayStartAnimation() override { return NewSequence(); }
    Sequence PlayNextRewardAnimation() override { return NewSequence(); }
};

/// A ball in the colour of the best reward bursts open, and each reward then flashes up in a colour of its own.
class RewardsBackgroundGachaBallState : public StateFor<RewardsBackgroundBaseState, eRewardsMenuType::GACHA_BALL> {
public:
    static void Describe(Type<RewardsBackgroundGachaBallState>& type);

    void Refresh() override;
    Sequence PlayStartAnimation() override;
    Sequence PlayNextRewardAnimation() override;

private:
    int BestTier() const;
    void ChangeBackgroundColor();
    void ShowCircle();
    void Flash();

    Inject<RewardsMenuUISettings> _uiSettings;
    Ref<Image> _gradient;
    Ref<Animator> _ballAnimator;
    Ref<Animator> _circleAnimator;
    Ref<Animator> _backgroundAnimator;
    Ref<AnimationClip> _ballAnimation;
    Ref<AnimationClip> _circleShowAnimation;
    Ref<AnimationClip> _circleHideAnimation;
    Ref<Image> _ballMesh;
    List<Ref<Sprite>> _ballMeshByTier;
};

/// The background of the rewards menu, with a state for each kind of presentation.
class RewardsBackgroundWidget : public WidgetWithStates<IRewardsMenuModel> {
public:
    Ref<RewardsBackgroundBaseState> CurrentBackground() const {
        return CurrentState().As<RewardsBackgroundBaseState>();
    }
    void SetReward(const Ref<IRewardUIModel>& reward);

protected:
    void RefreshInternal() override { SetState(_model->Type()); }

    /// Keeps its state while the menu is hidden: the next presentation may be set up before the last has gone.
    void OnDisable() override {}
};

} // namespace game
