/*
 * Offers the menus a check, a price and a purchase for starting a construction or finishing it
 * with gems. Starting answers directly with a bool, while finishing reports through callbacks
 * because the spending is handed to another service. The purchases repeat their own checks, so a
 * menu may call them without asking first.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GemSpendingService;
class IConstructionTimeDataProvider;
class IConstructionTimeSystem;
class ICurrenciesSystem;

/// Paying for constructions: discovery points (and for a new ride its price) to start one, gems to finish it early.
class ConstructionTimeUseCases : public virtual Object {
public:
    static void Describe(Type<ConstructionTimeUseCases>& type);

    /// With `setPrice`, a new ride costs `priceToSet` in place of its own price.
    bool CanPurchaseStartConstruction(const std::string& zone, bool setPrice = false, double priceToSet = 0,
                                      int levelsAmount = 1) const;
    // False from the affordability check means that nothing was deducted. The type is worked out
    // at the time of the call, so the caller does not choose between first build and milestone.
    bool TryToPurchaseStartConstruction(const std::string& zone, bool setPrice = false, double priceToSet = 0,
                                        int levelsAmount = 1);

    int GetFinishConstructionWithGemsCost(const std::string& zone) const;
    void FinishConstructionWithGems(const std::string& zone, const Action<>& onSuccess, const Action<>& onFail);

    List<std::string> GetCurrentIslandZonesInConstruction() const;
    int GetFinishAllConstructionsWithGemsCost() const;
    bool CanPurchaseFinishAllConstructionsWithGems() const;
    void TryToPurchaseFinishAllConstructionsWithGems(const Action<>& onSuccess, const Action<>& onFail);

private:
    bool TryPurchaseAndStartFirstBuildConstruction(const std::string& zone, bool setPrice, double priceToSet,
                                                   int levelsAmount);
    bool TryPurchaseAndStartMilestoneConstruction(const std::string& zone, int levelsAmount);
    // Expects the caller to have checked that the gems are affordable and that the price belongs
    // to these zones.
    void FinishForGems(const List<std::string>& zones, int gems, const List<std::string>& context,
                       const Action<>& onSuccess, const Action<>& onFail);

    Inject<GemSpendingService> _gemSpending;
    Inject<IConstructionTimeSystem> _constructionTimeSystem;
    Inject<IConstructionTimeDataProvider> _dataProvider;
    Inject<ICurrenciesSystem> _currenciesSystem;
};

} // namespace game
