#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GachaSpinSystem;
class GalvoraUISystem;
class GemsProgressUseCases;
class IProgressGoalsExtraDataSystem;
class LocalGachaPrizeModelService;
class MarketGameStaticModel;
class VideoRewardChoiceService;

/// The one way in which the park's features launch a spin. The server draws; this applies the prizes to the park.
class GalvoraSpinsAdapter : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;

    static void Describe(Type<GalvoraSpinsAdapter>& type);

    /// The caller hears of the prizes once they have been applied.
    void LaunchSpin(const std::string& spinId, const Action<const Prizes&>& onSuccess, const Action<int>& onError);

    /// Takes each prize of money as a percentage of an investor's gift. The caller hears of the prizes first.
    void LaunchSpinMoneyVip(const std::string& spinId, const Action<const Prizes&>& onSuccess,
                            const Action<int>& onError);

    /// Records the spin's price as gems spent.
    void AddGemsToExtraData(const std::string& spinId);
    void TryRefreshMenus();

private:
    void ScaleMoneyPrizes(const Prizes& prizes) const;

    Inject<GachaSpinSystem> _spinSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<VideoRewardChoiceService> _videoRewardChoiceService;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
