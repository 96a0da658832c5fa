#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GalvoraUISystem;
class IResourcesCacheService;
class IRewardsUIService;
class LocalGachaPrizeModelService;
class PopupsSystem;

/// Turns what happens to the roulette into what the player gets and sees.
class IRouletteEventsEmitter : public virtual Object {
public:
    /// The prizes are the player's at once, and are shown when the wheel has stopped.
    virtual void OnRouletteSpinSucceed(const std::string& rewardId, const List<Ref<GachaPrizesModel>>& prizes) = 0;
    virtual void OnRouletteSpinFailed(int errorCode) = 0;
    virtual void OnReset() = 0;
};

class RouletteEventsEmitter : public IRouletteEventsEmitter {
public:
    static void Describe(Type<RouletteEventsEmitter>& type);

    void OnRouletteSpinSucceed(const std::string& rewardId, const List<Ref<GachaPrizesModel>>& prizes) override;
    void OnRouletteSpinFailed(int errorCode) override;
    void OnReset() override;

private:
    /// The counters must not tell the prizes before the wheel does.
    void HoldBack(const List<Ref<GachaPrizesModel>>& prizes);
    void Release(const List<Ref<GachaPrizesModel>>& prizes);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PopupsSystem> _popupsSystem;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IResourcesCacheService> _resourcesCache;
};

} // namespace game
