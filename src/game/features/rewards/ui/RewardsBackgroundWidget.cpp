/*
 * Drives what is seen behind the rewards. The widget hands each reward to the state of the current
 * kind of presentation. The ball state turns that reward into a key, looks up its gradient and
 * builds sequences that the menu appends to its own. A reward has to be set before a sequence is
 * asked for, since the colour changes read the stored one.
 */
#include "game/features/rewards/ui/RewardsBackgroundWidget.h"

#include "engine/animation/AnimationClip.h"
#include "engine/animation/Animator.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/rewards/ui/IRewardUIModel.h"
#include "game/features/rewards/ui/RewardsMenuUISettings.h"

namespace game {
namespace {

constexpr float BallBurstSeconds = 0.9f; ///< The end of the ball's clip, over which the reward already appears.
constexpr float FlashDelaySeconds = 0.1f;
constexpr float FlashLeadSeconds = 0.15f;

/// The key of a reward's colour in the settings; empty for one that has none of its own.
std::string ColorKeyOf(const Ref<IRewardUIModel>& reward) {
    const eRewardType type = reward->Type();
    if (type == eRewardType::RESOURCE) {
        return ToUpper(reward->Id());
    }
    // The type is tested along with the cast. A reward that reports a type without having its
    // interface therefore falls through to the last line and gets no key of its own.
    if (const auto item = reward.As<IItemRewardUIModel>(); item && type == eRewardType::ITEM) {
        return EnumName(item->ItemType());
    }
    if (const auto research = reward.As<IResearchRewardUIModel>(); research && type == eRewardType::RESEARCH) {
        // A tier of 2 gives "TIER_2".
        return fmt::format("TIER_{0}", research->Tier());
    }
    if (const auto manager = reward.As<IManagerRewardUIModel>(); manager && type == eRewardType::MANAGER) {
        return EnumName(manager->Rarity());
    }
    return type == eRewardType::TOKEN_ENTITY ? "TOKEN_ENTITY" : "";
}

} // namespace

REGISTER(RewardsBackgroundWidget);
REGISTER(RewardsBackgroundBasicState);

DESCRIBE(RewardsBackgroundGachaBallState) {
    INJECT(_uiSettings);
    FIELDS(_gradient, _ballAnimator, _circleAnimator, _backgroundAnimator, _ballAnimation, _circleShowAnimation,
           _circleHideAnimation, _ballMesh, _ballMeshByTier);
}

void RewardsBackgroundWidget::SetReward(const Ref<IRewardUIModel>& reward) {
    if (const Ref<RewardsBackgroundBaseState> background = CurrentBackground()) {
        background->SetReward(reward);
    }
}

void RewardsBackgroundBaseState::SetReward(const Ref<IRewardUIModel>& reward) {
    _rewardUIModel = reward;
    SetRewardInternal(reward);
}

void RewardsBackgroundGachaBallState::Refresh() {
    StateFor::Refresh();
    _ballMesh->SetSprite(ArrayUtils::SafeGet(_ballMeshByTier, BestTier()));
    // The menu fades in before it shows the first reward.
    if (!_model->Rewards().IsEmpty()) {
        SetReward(_model->Rewards().First());
        ChangeBackgroundColor();
    }
}

// Puts research tiers and the numbers behind manager rarities on one scale: a tier of 1 and a
// rarity of 3 give 3. It starts at 0, so negative tiers and presentations without either kind use
// the first mesh.
int RewardsBackgroundGachaBallState::BestTier() const {
    int tier = 0;
    for (const Ref<IRewardUIModel>& reward : _model->Rewards()) {
        if (const auto research = reward.As<IResearchRewardUIModel>()) {
            tier = std::max(tier, research->Tier());
        } else if (const auto manager = reward.As<IManagerRewardUIModel>()) {
            tier = std::max(tier, static_cast<int>(manager->Rarity()));
        }
    }
    return tier;
}

// With a ball clip of 3 seconds the circle comes up at 2.1 and the flash at 2.2. The sequence ends
// there, so what the menu appends next begins while the clip still has 0.8 seconds to run.
Sequence RewardsBackgroundGachaBallState::PlayStartAnimation() {
    ChangeBackgroundColor();
    return NewSequence()
        .AppendCallback({this, [this] { _ballAnimator->SetTrigger("show"); }})
        .AppendInterval(_ballAnimation->Length() - BallBurstSeconds)
        .AppendCallback({this, &RewardsBackgroundGachaBallState::ShowCircle})
        .AppendInterval(FlashDelaySeconds)
        .AppendCallback({this, &RewardsBackgroundGachaBallState::Flash})
        .OnKill({this, [this] { _ballAnimator->Play("hidden"); }});
}

Sequence RewardsBackgroundGachaBallState::PlayNextRewardAnimation() {
    return NewSequence()
        .AppendCallback({this, [this] { _circleAnimator->SetTrigger("hide"); }})
        .AppendInterval(_circleShowAnimation->Length())
        .AppendCallback({this, [this] { _backgroundAnimator->Play(""); }})
        .AppendCallback({this, &RewardsBackgroundGachaBallState::ShowCircle})
        .AppendInterval(_circleHideAnimation->Length() - FlashLeadSeconds)
        .AppendCallback({this, &RewardsBackgroundGachaBallState::Flash})
        .OnKill({this, [this] { _circleAnimator->Play("show", 1); }});
}

void RewardsBackgroundGachaBallState::ShowCircle() {
    // The gradient changes together with the circle's order to show. Between two rewards the old
    // colour therefore stays until the first wait is over.
    ChangeBackgroundColor();
    // After a skipped change the order to hide is still unused, and must not follow this one.
    _circleAnimator->ResetTrigger("hide");
    _circleAnimator->SetTrigger("show");
}

void RewardsBackgroundGachaBallState::Flash() {
    // An order that a skipped sequence has left unused would otherwise start the ball again later.
    _ballAnimator->ResetTrigger("show");
    _backgroundAnimator->SetTrigger("flash");
}

void RewardsBackgroundGachaBallState::ChangeBackgroundColor() {
    // Keys without an entry share the default gradient, so the settings have to contain a DEFAULT
    // entry.
    const auto settings = _uiSettings->GetSettings(ColorKeyOf(_rewardUIModel));
    _gradient->SetSprite((settings ? settings : _uiSettings->DefaultSettings())->backgroundGradient);
}

} // namespace game
