#pragma once

#include "game/features/prestige/PrestigeModel.h"

namespace game {

class IslandModel;

/// The current island's prestige: what it has earned turns into points, and the points held multiply its income.
/// A premium research of the running event, the bonus, raises both the points gained and what each is worth.
class IPrestigeService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<IPrestigeModel> Model() const = 0;

    // The points held.
    virtual double GetCurrentPrestigePoints() const = 0;
    virtual double GetPrestigeMultiplier() const = 0;
    virtual double GetPrestigeMultiplier(const IslandModel& island) const = 0;
    virtual double GetMultiplierPerPrestigePoint() const = 0;
    virtual double GetMultiplierPerPrestigePointForNextBonusLevel() const = 0;

    // The points that a prestige would bring now.
    virtual double GetBasePrestigePointsGenerated() const = 0;
    virtual double GetBonusPrestigePointsGenerated() const = 0;
    virtual double GetPrestigePointsForMoneyAccumulated(double money) const = 0;
    virtual double GetPrestigePointsForCurrentMoneyAccumulated() const = 0;

    /// What they would add to the multiplier.
    virtual double GetBonusToObtain() const = 0;

    /// The way to the next base point, from 0 to 1.
    virtual float GetCurrentPrestigePointProgress() const = 0;

    virtual int MinPointsToPrestige() const = 0;
    virtual bool CanApplyPrestige() const = 0;

    /// Also starts the accumulated money again.
    virtual void AddPrestigePoints(double points) = 0;

    // The bonus. A level that is not for sale has the price -1.
    virtual float GetTotalPrestigePointsGenerationBonus() const = 0;
    virtual float GetBasePrestigePointsGenerationBonus() const = 0;
    virtual int GetPrestigePointsGenerationBonusLevel() const = 0;
    virtual bool IsBonusMaxLevel() const = 0;
    bool IsMultiplierBonusAtMaxLevel() const { return IsBonusMaxLevel(); }
    virtual int GetGemsPriceForCurrentBonus() const = 0;
    virtual int GetGemsPriceForNextBonus() const = 0;
    virtual bool CanPurchaseNextBonus() const = 0;
    virtual void PurchaseNextBonus(const Action<>& onSuccess, const Action<>& onFail) = 0;

    virtual Ref<PrestigeSaveModel> GenerateCurrentSaveModel() const = 0;
    virtual Ref<PrestigeSaveModel> GenerateSaveModel(const Ref<IPrestigeModel>& model) const = 0;
};

/// Is told of all the money that the current island earns.
class IPrestigeEventsListener : public virtual Object {
public:
    virtual void OnMoneyAdded(double money) = 0;
};

/// Binds the prestige.
struct PrestigeModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
