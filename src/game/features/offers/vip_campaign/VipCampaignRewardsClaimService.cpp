/*
 * Pays out a claimed reward and tells the caller through one of two callbacks. Gems go by a server
 * call and are reported and shown only once it succeeds, while other currencies are added at once.
 * Amounts come from the reward as last refreshed, so the caller must refresh it before claiming.
 */
#include "game/features/offers/vip_campaign/VipCampaignRewardsClaimService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(VipCampaignRewardsClaimService) {
    INJECT(_callFactory, _currencyRewardsUseCases, _uiSystem, _gemsProgressUseCases, _currenciesSystem);
}

void VipCampaignRewardsClaimService::ClaimReward(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                                                 const Action<>& onFailure) {
    const std::string currency = reward.StaticModel().Reward();
    // A type other than RESOURCE gets no payment here and still counts as a success.
    if (reward.StaticModel().RewardType() != "RESOURCE") {
        onSuccess();
    } else if (ResourceUtils::ToResource(currency) == eResource::GEMS) {
        ClaimGems(reward, onSuccess, onFailure);
    } else {
        _currenciesSystem->Add(currency, reward.Amount(), {IVipCampaignService::Context});
        ShowFlying(currency, reward.Amount());
        onSuccess();
    }
}

void VipCampaignRewardsClaimService::ClaimGems(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                                               const Action<>& onFailure) {
    const std::string currency = reward.StaticModel().Reward();
    // The server call takes whole gems. The number is fixed now, so a refresh of the reward before
    // the answer cannot make the event differ from what was asked for.
    const int gems = ToInt(reward.Amount());
    // Captures copies, and not `reward`, because the answer may arrive after the caller's
    // arguments are gone.
    const auto onGiven = [=, this] {
        _gemsProgressUseCases->AddGemsEarnEvent(gems, {IVipCampaignService::Context});
        ShowFlying(currency, gems);
        onSuccess();
    };
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(currency);
    call->SetAmount(gems);
    call->Call({this, onGiven}, Unowned(onFailure));
}

// Only the visible effect; the balance is handled by the callers.
void VipCampaignRewardsClaimService::ShowFlying(const std::string& currency, double amount) {
    _currencyRewardsUseCases->ShowCurrencyReward(currency, amount, _uiSystem->UIContainer().GetNode());
}

} // namespace game
