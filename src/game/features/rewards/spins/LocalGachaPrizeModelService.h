#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class ICollectionsSystem;
class ICurrenciesSystem;
class IGeneratorManagersSystem;
class IProgressGoalsExtraDataSystem;
class IRewardsUIService;
class SaveSystem;

/// Adds the prizes that the park keeps itself (local currencies, managers' fragments, collectibles), and shows prizes.
/// All others arrive with the server's reply.
class LocalGachaPrizeModelService : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;

    static constexpr const char* RESOURCE_GEMS_TYPE_ID = "gems";

    static void Describe(Type<LocalGachaPrizeModelService>& type);

    /// The park is saved once whoever has claimed them has noted that, unless there is no list at all.
    void AddLocalPrizes(const std::optional<Prizes>& prizes, const List<std::string>& context);

    /// Shows them out of a gacha ball.
    void ShowPrizes(const Prizes& prizes);
    /// Shows an event's reward in the way that suits `rewardType`, the name of a `RotatingEventRewardType`.
    void ShowPrize(const std::string& rewardType, const std::string& prizeId, int amount, const Prizes& prizes);

private:
    void TryAddLocalResource(const GachaPrizesModel& prize, const List<std::string>& context);
    void TryAddLocalGeneratorManager(const GachaPrizesModel& prize);
    void TryAddLocalCollectible(const GachaPrizesModel& prize);

    void ShowFlyingCurrency(const std::string& currencyId, int amount);
    void ShowTokens(const std::string& rideId, int amount, const Prizes& prizes);
    void ShowGroupPrizes(const std::string& prizeId, const Prizes& prizes);
    void SendGemsAnalytics(const std::string& itemId, int amount);

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
