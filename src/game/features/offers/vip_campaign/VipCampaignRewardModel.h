/*
 * Pairs a reward's fixed data with what changes: its present amount and whether it was claimed.
 * The amount is a stored result, so `RefreshAmount` must run before `Amount` means anything, and
 * again when the income has moved.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IVipCampaignRewardCalculatorService;

class IVipCampaignRewardStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string RewardType() const = 0;
    virtual std::string Reward() const = 0;
    virtual int Amount() const = 0;
    virtual std::string Icon() const = 0;
};

/// One of the day's rewards.
class IVipCampaignRewardModel : public virtual Object {
public:
    virtual const IVipCampaignRewardStaticModel& StaticModel() const = 0;
    virtual double Amount() const = 0;
    /// Money follows the park's income.
    virtual void RefreshAmount() = 0;

    // Set from outside; the model neither changes it nor checks it.
    bool IsClaimed = false;
};

class VipCampaignRewardModel : public IVipCampaignRewardModel {
public:
    static void Describe(Type<VipCampaignRewardModel>& type);

    // The default leaves the reference empty, and `StaticModel` must not be called on such a
    // model.
    explicit VipCampaignRewardModel(Ref<IVipCampaignRewardStaticModel> staticModel = {})
        : _staticModel(std::move(staticModel)) {}

    const IVipCampaignRewardStaticModel& StaticModel() const override { return *_staticModel; }
    double Amount() const override { return _amount; }
    void RefreshAmount() override;

private:
    Inject<IVipCampaignRewardCalculatorService> _calculator;
    Ref<IVipCampaignRewardStaticModel> _staticModel;
    // Stays 0 until the first refresh.
    double _amount = 0;
};

} // namespace game
