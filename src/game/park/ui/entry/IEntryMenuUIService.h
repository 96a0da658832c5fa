#pragma once

#include "game/features/figures/ui/FiguresSubmenu.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"

namespace game {

/// The entrance with all its lanes. The multiplier is the number of levels that one press buys for every lane.
class IEntryInfoSubMenuUIModel : public ISubMenuUIModel {
public:
    /// From 1 to 5.
    virtual float Rating() const = 0;
    virtual bool AreMultipliersUnlocked() const = 0;
    virtual double TotalUpgradeCost() const = 0;
    virtual int SelectedMultiplier() const = 0;
    virtual void SetSelectedMultiplier(int multiplier) = 0;
    virtual IGeneratorsUIService::Stats StatsWidgetModel() const = 0;
    virtual List<Ref<IEntryHireSlotUIModel>> UpgradeModels() const = 0;
    virtual bool AllBuiltCheckoutsAreMaxLevel() const = 0;
    /// Whether there are lanes that only the carnival's pass opens.
    virtual bool AwaitsGoldenLanes() const { return false; }
};

using IEntryFiguresSubMenuModel = IFiguresSubMenuModel;

class IEntryMenuUIModel : public virtual Object {
public:
    /// Always the same one, so that it keeps its multiplier.
    virtual Ref<IEntryInfoSubMenuUIModel> InfoSubMenuModel() const = 0;
    virtual Ref<IEntryFiguresSubMenuModel> FiguresSubMenuModel() const = 0;
};

/// What the entrance's menu shows and does.
class IEntryMenuUIService : public virtual Object {
public:
    virtual Ref<IEntryMenuUIModel> GetMenuUIModel() = 0;
    virtual bool ShouldShowFigures() = 0;
    /// Builds a lane, or buys its next level.
    virtual void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) = 0;
    /// Each lane is tried by itself, and one that cannot be paid for is passed over.
    virtual void UpgradeAllCheckouts(int selectedMultiplier) = 0;
    virtual void CheckRefreshPathfinding(const std::string& generatorId, const std::string& upgrade) = 0;
};

} // namespace game
