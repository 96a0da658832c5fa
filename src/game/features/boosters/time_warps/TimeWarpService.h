#pragma once

#include "game/Game.h"

namespace game {

class CurrencyRewardsUseCases;
class DraftBoosterGroupModel;
class DraftBoosterSystem;
class GalvoraUISystem;
class ICurrenciesSystem;
class InventoryService;
class MarketGameStaticModel;
class MarketSystem;
class SaveSystem;

/// Time warps: items that pay at once what the island would earn over a span of time.
class TimeWarpService : public virtual Object {
public:
    static void Describe(Type<TimeWarpService>& type);

    /// How many of the item the player holds.
    int GetTimeWarpAmount(const std::string& itemId) const;

    /// What a warp of this span pays now. A draft booster counts only for as long as it would still run.
    double GetAmountOfMoneyGeneratedByTimeWarp(float seconds) const;

    /// Spends one item through the server, and pays only when that has worked.
    void ConsumeTimeWarpItem(const std::string& itemId, double money, const Action<>& onSuccess = {});

    /// Pays for an item that the server has spent already, as it does with each that is bought.
    void PaySpentTimeWarp(const std::string& itemId);

    /// Pays without spending an item.
    void ApplyMoneyTimeWarp(const std::string& itemId, double money);
    void TryToSendFirstTimeWarpUsed();

    /// The earnings of a span under boosters that add up to `totalMultiplier`, listed in the order in which they end.
    static double CalculateMoney(double moneyPerSecond, float seconds, float totalMultiplier,
                                 const List<Ref<DraftBoosterGroupModel>>& boosters);

private:
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<InventoryService> _inventoryService;
    Inject<SaveSystem> _saveSystem;
};

/// Binds the time warps.
struct TimeWarpInstaller {
    static void InstallBindings(Container& container) { container.Bind<TimeWarpService>(); }
};

} // namespace game
