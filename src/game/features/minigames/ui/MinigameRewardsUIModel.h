/*
 * Declares the view of an event's rewards that minigame widgets read: the counts, the next reward
 * and the last one. The implementation wraps one event's controller and stores no progress itself.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IMinigamesRewardInfoPopupModel;
class IWeekdayEventController;
class IWeekdayEventUIService;
class RotatingEventsRewardsUIService;

/// How far the player is through an event's rewards.
class IMinigameRewardsUIModel : public virtual Object {
public:
    /// Of the last reward.
    virtual Ref<IMinigamesRewardInfoPopupModel> BigRewardInfoModel() const = 0;
    virtual int RewardsCollected() const = 0;
    virtual int TotalRewardsAmount() const = 0;
    // About the reward still to be claimed. It turns false once that one is claimed too.
    virtual bool IsOnLastReward() const = 0;
    // Can be null, when nothing is left to claim.
    virtual Ref<Sprite> NextRewardIcon() const = 0;
    // Falls back to the text "0" when nothing is left to claim, so it cannot serve as a test for
    // that.
    virtual std::string NextRewardDescription() const = 0;
};

class MinigameRewardsUIModel : public IMinigameRewardsUIModel {
public:
    static void Describe(Type<MinigameRewardsUIModel>& type);

    explicit MinigameRewardsUIModel(Ref<IWeekdayEventController> event);

    Ref<IMinigamesRewardInfoPopupModel> BigRewardInfoModel() const override;
    int RewardsCollected() const override;
    int TotalRewardsAmount() const override;
    bool IsOnLastReward() const override;
    Ref<Sprite> NextRewardIcon() const override;
    std::string NextRewardDescription() const override;

private:
    Inject<Container> _container;
    Inject<RotatingEventsRewardsUIService> _rewardsUIService;
    Inject<IWeekdayEventUIService> _weekdayEventUIService;
    // The source of both the reward list and the claims. Held by Ref, so the model shares in
    // keeping the controller alive.
    Ref<IWeekdayEventController> _event;
};

} // namespace game
