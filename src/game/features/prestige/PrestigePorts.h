#pragma once

#include "game/Game.h"

namespace game {

/// The tuning of prestige. An amount of money is worth (money / divisor) ^ exponent points.
class IPrestigeConstantsProvider : public virtual Object {
public:
    /// What one point adds to the multiplier, without a bonus.
    virtual float PrestigePointsMultiplier() const = 0;
    virtual float MoneyPerPrestigePointDivisor() const = 0;
    virtual float MoneyPerPrestigePointExponent() const = 0;
};

/// Knows where prestige is allowed.
class IPrestigeIslandConditionalService : public virtual Object {
public:
    virtual bool CanCurrentIslandApplyPrestige() const = 0;
};

/// Reads a bonus research. One that was not bought for the running event is at level 0, and multiplies by 1.
class IPrestigeMultiplierBonusService : public virtual Object {
public:
    virtual int GetMaxLevel(const std::string& bonusId) const = 0;
    virtual int GetCurrentLevel(const std::string& bonusId) const = 0;
    virtual bool IsAtMaxLevel(const std::string& bonusId) const = 0;
    virtual double GetMultiplierBonus(const std::string& bonusId, bool nextLevel) const = 0;
    virtual float GetBonusValuePerLevel(const std::string& researchId) const = 0;
};

/// Sells the levels of a bonus research for gems.
class IPrestigeBonusPurchaseService : public virtual Object {
public:
    static constexpr int NotForSale = -1;

    virtual int GetGemsPriceForCurrentBonus(const std::string& researchId, int currentLevel) const = 0;
    virtual int GetGemsPriceForNextBonus(const std::string& researchId, int currentLevel) const = 0;
    virtual bool CanPurchaseNextBonus(const std::string& researchId, int currentLevel) const = 0;
    virtual void PurchaseNextBonus(const std::string& researchId, int currentLevel, const Action<>& onSuccess,
                                   const Action<>& onFail) = 0;
};

/// Tells the menus and the event's ranking.
class IPrestigeEventsEmitter : public virtual Object {
public:
    virtual void OnPrestigePointsAdded(double points) = 0;
    virtual void OnPrestigePointsProgressRefreshed() = 0;
};

/// Binds these to the park.
struct PrestigeServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
