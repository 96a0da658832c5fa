#pragma once

#include "game/features/rewards/ui/IRewardsUIService.h"

namespace game {

class CurrencyRewardsUseCases;
class GachaPrizesModel;
class GalvoraUISystem;
class IDailyPrize;
class IDailyPrizeRewardWidgetModel;
class IDailyPrizesSystem;
class IDailyPrizeWidgetModel;
class IResourcesCacheService;
class MarketGameStaticModel;
class WaitingService;

/// Makes the calendar's models, and claims every day that is due in one go.
class DailyPrizesMenuUseCases : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;

    static void Describe(Type<DailyPrizesMenuUseCases>& type);

    List<Ref<IDailyPrizeWidgetModel>> GetDailyPrizesModels() const;
    List<Ref<IDailyPrizeRewardWidgetModel>> GetRewardModels(const IDailyPrize& prize) const;

    /// One day after another, behind the waiting popup; a day that fails is skipped. Then it shows all the prizes, and
    /// says when some are still to be claimed.
    void Claim();
    void OnPrizeClaimed(const Prizes& prizes);
    void OnPrizeClaimFailed();

private:
    void ClaimPending();
    void EndClaiming();
    Routine Present(Prizes prizes, bool isComplete);
    Routine ShowRewards(Prizes prizes, eRewardsMenuType menuType);

    Inject<IDailyPrizesSystem> _system;
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IResourcesCacheService> _resourcesCache;

    List<Ref<IDailyPrize>> _toClaim;
    Prizes _gachaResult;
    bool _hasFailed = false;
    Action<> _endWaiting;
};

} // namespace game
