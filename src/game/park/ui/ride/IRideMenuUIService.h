#pragma once

#include "game/features/figures/ui/FiguresSubmenu.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesSubmenu.h"
#include "game/park/ui/ride/IRideLevelInfoWidgetUIModel.h"

namespace game {

class IRideUpgradesSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<IRideLevelInfoWidgetUIModel> RideLevelInfo() const = 0;
    virtual IGeneratorsUIService::Upgrades UpgradeModels() const = 0;
    /// Premium and legendary rides have none.
    virtual bool ShouldShowUpgrades() const = 0;
};

using IRideFiguresSubMenuModel = IFiguresSubMenuModel;

class IRideMenuUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;
    virtual int TotalRidesInMenu() const = 0;
    virtual Ref<IRideUpgradesSubmenuUIModel> UpgradesSubmenu() const = 0;
    virtual Ref<IRideFiguresSubMenuModel> FiguresSubMenuModel() const = 0;
    virtual Ref<IPremiumBonusesSubMenuModel> BonusesSubMenuModel() const = 0;
};

/// What a ride's menu shows and does. The market refuses what cannot be bought.
class IRideMenuUIService : public virtual Object {
public:
    virtual Ref<IRideMenuUIModel> GetMenuUIModel(const std::string& generatorId) = 0;
    /// False once the player has left its island, and while a park is being replaced.
    virtual bool HasRide(const std::string& generatorId) const = 0;
    virtual bool ShouldShowFigures(const std::string& generatorId) = 0;
    virtual bool ShouldShowPremiumBonuses(const std::string& generatorId) = 0;

    // The pages are the island's built rides, and then those in the slots. Past either end the id is empty.
    virtual int GetGeneratorPageIndex(const std::string& generatorId) const = 0;
    virtual std::string GetNextGeneratorId(const std::string& currentGeneratorId) const = 0;
    virtual std::string GetPrevGeneratorId(const std::string& currentGeneratorId) const = 0;

    virtual void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) = 0;
    /// Scans the walkways once, after a run of purchases.
    virtual void CheckRefreshPathfinding(const std::string& generatorId, const std::string& upgrade) = 0;
    /// For gems.
    virtual void UpgradeGeneratorTier(const std::string& generatorId) = 0;
    /// Starts the construction milestone that blocks the ride.
    virtual void EvolveRide(const std::string& rideId) = 0;
    /// Asks the player, and then finishes it for gems.
    virtual void CompleteRideEvolution(const std::string& rideId) = 0;
    /// Takes it out of its slot, and closes the menu.
    virtual void RemoveLegendaryRide(const std::string& rideId) = 0;
};

} // namespace game
