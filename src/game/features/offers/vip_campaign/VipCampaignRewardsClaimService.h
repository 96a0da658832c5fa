#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class ICurrenciesSystem;
class IVipCampaignRewardModel;

/// Gives the player one of the day's rewards.
class IVipCampaignRewardsClaimService : public virtual Object {
public:
    /// Gems come from the server, so either answer may come later.
    virtual void ClaimReward(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                             const Action<>& onFailure) = 0;
};

/// Grants a reward and lets it fly to the header.
class VipCampaignRewardsClaimService : public IVipCampaignRewardsClaimService {
public:
    static void Describe(Type<VipCampaignRewardsClaimService>& type);

    void ClaimReward(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                     const Action<>& onFailure) override;

private:
    void ClaimGems(const IVipCampaignRewardModel& reward, const Action<>& onSuccess, const Action<>& onFailure);
    void ShowFlying(const std::string& currency, double amount);

    Inject<CallFactory> _callFactory;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
    Inject<ICurrenciesSystem> _currenciesSystem;
};

} // namespace game
