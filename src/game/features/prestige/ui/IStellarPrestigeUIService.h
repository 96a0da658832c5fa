#pragma once

#include "game/Game.h"

namespace game {

/// The gem upgrade of what each star is worth.
class IStellarBonusWidgetUIModel : public virtual Object {
public:
    virtual int Price() const = 0;
    virtual std::string CurrentBonus() const = 0;
    virtual std::string NextBonus() const = 0;
    virtual bool IsAtMax() const = 0;
};

/// The stars that the player holds, and those that a prestige would bring.
class IStellarPrestigeMenuModel : public virtual Object {
public:
    virtual Ref<IStellarBonusWidgetUIModel> stellarBonusWidgetUIModel() const = 0;
    virtual double TotalPrestigePoints() const = 0;
    virtual double PrestigeMultiplier() const = 0;

    /// What each star adds to that.
    virtual double PrestigePointsMultiplier() const = 0;

    virtual double PrestigePoints() const = 0;
    virtual float ProgressToNextPrestige() const = 0;
    virtual bool CanPrestige() const = 0;
    virtual int MinStarsNeeded() const = 0;
};

/// Serves the older prestige menu, and the HUD's button to it.
class IStellarPrestigeUIService : public virtual Object {
public:
    virtual Ref<IStellarPrestigeMenuModel> GetStellarPrestigeMenuModel() const = 0;

    /// Closes the menu first.
    virtual void DoPrestige() = 0;
    virtual void UpgradeBonus(const Action<>& onSuccess, const Action<>& onFail) = 0;

    /// A prestige would bring twice the stars that are held.
    virtual bool ShouldShowPrestigeAlert() const = 0;
};

} // namespace game
