/*
 * Implements the campaign's links to the park and binds them to their interfaces. Reward records
 * are wrapped as static models, the calculator turns a configured amount into a present one, and
 * the claim service pays that out and reports back through callbacks. Beside this path, one
 * service supplies times and multipliers, and another passes watched videos on to statistics,
 * analytics and goals. The classes sit in an unnamed namespace, so other code reaches them only
 * through the interfaces that `InstallBindings` registers.
 */
#include "game/features/offers/vip_campaign/VipCampaignParkServices.h"

#include "engine/ui/RectTransform.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/vip_campaign/GameVipCampaignRewardStaticModel.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/eVideoType.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// Tags the currency given, the gems event and the ad event alike, so a change here alters all
// three.
constexpr const char* RewardContext = "VIP_CAMPAIGN";

// Keeps no values of its own: each getter reads the tuning and the systems again, so two calls may
// differ if a research or bonus changed between them.
class VipCampaignExternalDataService : public IVipCampaignExternalDataService {
public:
    static void Describe(Type<VipCampaignExternalDataService>& type);

    int CurrentTimestamp() const override { return _serverTime->GetServerTimestamp(); }
    int VideoMaxSteps() const override { return Tuning().videoMaxSteps; }

    int GetNextVideoPowerUpTimeLeft() const override {
        // Counts from the user's stored reward time. If that is 5000 and the wait 3600, then at
        // 8000 there are 600 seconds left, and at 9000 the result is -400.
        return _userModel->video_reward_time + Tuning().videoWaitTime - CurrentTimestamp();
    }

    float GetVideoPowerUpMultiplier() const override {
        const float research = _researchesSystem->GetResearchBonus("BONUS_GENEROUS_ADS");
        // The two bonuses add up and do not compound: research 0.25 and bonus 0.25 make 1.5, which
        // with a power-up of 2 gives 3. With neither, the tuning's value stands alone.
        return (research + 1 + _bonusesSystem->GetGlobalBonus("VIP_CAMPAIGN_MONEY_BONUS")) *
               static_cast<float>(Tuning().videoPowerUp);
    }

    int GetVideoPowerUpDuration() const override {
        return Lengthened(Tuning().videoPowerUpDuration, eResearchType::VIDEO_POWER_UP, "VIP_CAMPAIGN_DURATION_BONUS");
    }

    int GetMaxVideoPowerUpDuration() const override {
        // The ceiling has its own research and bonus, so it can grow while the length of one video
        // stays the same.
        return Lengthened(Tuning().maxVideoPowerUpDuration, eResearchType::MAX_VIDEO_POWER_UP,
                          "VIP_CAMPAIGN_MAX_DURATION_BONUS");
    }

private:
    static const MarketTuning& Tuning() { return MarketConfigurationStaticModel::Tuning(); }

    // Adds the research's seconds first, so that the bonus lengthens them too. For 3600 seconds, a
    // research value of 400.7 and a bonus of 0.5, the cast drops the fraction, and 4000 * 1.5
    // gives 6000.
    int Lengthened(int seconds, eResearchType research, const std::string& bonusId) const {
        // An inactive research adds nothing, but the bonus still applies.
        if (_premiumResearchSystem->GetResearchActiveState(research)) {
            seconds += static_cast<int>(_premiumResearchSystem->GetCurrentLevelResearchMultiplier(research));
        }
        return RoundToInt((1 + _bonusesSystem->GetGlobalBonus(bonusId)) * static_cast<float>(seconds));
    }

    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<UserModel> _userModel;
};

DESCRIBE(VipCampaignExternalDataService) {
    INJECT(_bonusesSystem, _researchesSystem, _premiumResearchSystem, _serverTime, _userModel);
}

// Presents a game record through the campaign's own interface. It shares the record and reads it
// at each call, so the record must not be null.
class VipCampaignRewardStaticModel : public IVipCampaignRewardStaticModel {
public:
    explicit VipCampaignRewardStaticModel(Ref<GameVipCampaignRewardStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override { return _record->id; }
    std::string RewardType() const override { return _record->type; }
    std::string Reward() const override { return _record->reward; }
    int Amount() const override { return _record->amount; }
    std::string Icon() const override { return _record->icon; }

private:
    Ref<GameVipCampaignRewardStaticModel> _record;
};

class VipCampaignStaticModelsRepository : public IVipCampaignStaticModelsRepository {
public:
    static void Describe(Type<VipCampaignStaticModelsRepository>& type);

    // Builds a new list and new wrappers at each call. Callers that compare rewards should do so
    // by id and not by reference.
    List<Ref<IVipCampaignRewardStaticModel>> GetRewardsStaticModels() const override {
        return _gameStaticModel->vipCampaignRewards.Values().Select(
            [](const auto& record) -> Ref<IVipCampaignRewardStaticModel> {
                return New<VipCampaignRewardStaticModel>(record);
            });
    }

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
};

DESCRIBE(VipCampaignStaticModelsRepository) {
    INJECT(_gameStaticModel);
}

class VipCampaignRewardCalculatorService : public IVipCampaignRewardCalculatorService {
public:
    static void Describe(Type<VipCampaignRewardCalculatorService>& type);

    // Only money is converted, and the rest keep their configured amount. An `Amount` of 3 becomes
    // `CalculateMoneyReward(3.0f)` for money and plain 3.0 for gems.
    double CalculateAmount(const IVipCampaignRewardModel& reward) const override {
        const int amount = reward.StaticModel().Amount();
        const bool isMoney = ResourceUtils::ToResource(reward.StaticModel().Reward()) == eResource::MONEY;
        return isMoney ? _vipSystem->CalculateMoneyReward(static_cast<float>(amount)) : amount;
    }

private:
    Inject<VIPSystem> _vipSystem;
};

DESCRIBE(VipCampaignRewardCalculatorService) {
    INJECT(_vipSystem);
}

class VipCampaignRewardsClaimService : public IVipCampaignRewardsClaimService {
public:
    static void Describe(Type<VipCampaignRewardsClaimService>& type);

    // Picks one of three ways to pay. Only gems can fail or be answered later; the other two
    // report success before this method returns.
    void ClaimReward(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                     const Action<>& onFailure) override {
        const std::string currency = reward.StaticModel().Reward();
        // Other types are not paid out here, and success is reported at once, so whoever claims
        // must not take it as proof that a currency was added.
        if (reward.StaticModel().RewardType() != "RESOURCE") {
            onSuccess();
        } else if (ResourceUtils::ToResource(currency) == eResource::GEMS) {
            // The amount is a double, and the cast drops any fraction: 2.9 would be given as 2.
            ClaimGems(currency, static_cast<int>(reward.Amount()), onSuccess, onFailure);
        } else {
            // Pays first, then shows the effect, then reports success, so the callback already
            // finds the new balance request made.
            _currenciesSystem->Add(currency, reward.Amount(), {RewardContext});
            ShowFlying(currency, reward.Amount());
            onSuccess();
        }
    }

private:
    void ClaimGems(const std::string& currency, int gems, const Action<>& onSuccess, const Action<>& onFailure) {
        // The copies matter: the server's answer can come after `ClaimReward` has returned, when
        // references to its arguments would no longer hold. The event and the effect wait for that
        // answer, so a failed call shows and reports no gems.
        const auto onGiven = [=, this] {
            _gemsProgressUseCases->AddGemsEarnEvent(gems, {RewardContext});
            ShowFlying(currency, gems);
            onSuccess();
        };
        const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
        call->SetCurrency(currency);
        call->SetAmount(gems);
        // Failure only passes the word on, with nothing to undo, since nothing was given before
        // the call.
        call->Call({this, onGiven}, {this, [onFailure] { onFailure(); }});
    }

    // Shows the gain and does not change a balance, so it must go with a payment made elsewhere.
    // The effect is placed in the UI's container node.
    void ShowFlying(const std::string& currency, double amount) {
        _currencyRewardsUseCases->ShowCurrencyReward(currency, amount, _uiSystem->UIContainer().GetNode());
    }

    Inject<CallFactory> _callFactory;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
    Inject<ICurrenciesSystem> _currenciesSystem;
};

DESCRIBE(VipCampaignRewardsClaimService) {
    INJECT(_callFactory, _currencyRewardsUseCases, _uiSystem, _gemsProgressUseCases, _currenciesSystem);
}

// Handles videos only; for a claimed reward the interface's empty body stands, so that event has
// no effect here.
class VipCampaignEventsEmitter : public IVipCampaignEventsEmitter {
public:
    static void Describe(Type<VipCampaignEventsEmitter>& type);

    void OnVipCampaignVideoSeen() override {
        _marketSystem->AddToStatistic("VIP_CAMPAIGN_VIDEOS_WATCHED", 1);
        // The event goes out in both cases, and the ads context decides only how it is marked.
        const eAdType adType = _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD;
        _analyticsProvider->SendEvent(ShowAdEvent(RewardContext, adType));
        _progressGoalsExtraData->AddVideoRewardId(eVideoType::MONEY_X2, 1);
    }

private:
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<MarketSystem> _marketSystem;
};

DESCRIBE(VipCampaignEventsEmitter) {
    INJECT(_analyticsProvider, _progressGoalsExtraData, _marketAnalytics, _marketSystem);
}

} // namespace

// The one place that can name these classes for the container. A new service needs its class above
// and a line here.
void VipCampaignServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IVipCampaignStaticModelsRepository>().To<VipCampaignStaticModelsRepository>();
    container.Bind<IVipCampaignEventsEmitter>().To<VipCampaignEventsEmitter>();
    container.Bind<IVipCampaignRewardsClaimService>().To<VipCampaignRewardsClaimService>();
    container.Bind<IVipCampaignRewardCalculatorService>().To<VipCampaignRewardCalculatorService>();
    container.Bind<IVipCampaignExternalDataService>().To<VipCampaignExternalDataService>();
}

} // namespace game
