#pragma once

#include "game/Game.h"

namespace game {

class CurrencyRewardsUseCases;
class GemsProgressUseCases;
class IAnalyticsProvider;
class ICurrenciesSystem;
class IProgressGoalsExtraDataSystem;
class IVideoService;
class MarketAnalytics;
class PopupsSystem;
class VideoAdSystem;

/// Hands over what an investor brings, and has it fly from `origin` to its counter.
class VIPRewards : public virtual Object {
public:
    enum class Offer { Helicopter, RewardChoice };

    static void Describe(Type<VIPRewards>& type);

    void PayMoney(double amount, const Ref<Node>& origin);

    /// For gems that the server has already given.
    void ReportGems(int amount, Offer offer, const Ref<Node>& origin);
    /// For gems that the server has refused. The video that was watched for them pays for the next one.
    void ReportRefusedGems();

private:
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<PopupsSystem> _popupsSystem;
    Inject<IVideoService> _videoService;
    Inject<VideoAdSystem> _videoAdSystem;
};

} // namespace game
