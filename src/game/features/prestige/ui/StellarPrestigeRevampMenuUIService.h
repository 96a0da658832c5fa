#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IPrestigeService;
class IProgressBarModel;
class IResourcesUIService;
class IResourceUIModel;
class PrestigeUseCases;

/// The stars as they are before a prestige, which its show counts up from.
class IPrestigeInProgressWidgetUIModel : public virtual Object {
public:
    virtual double CurrentStarsAmount() const = 0;
    virtual double StarsToBeObtainedAmount() const = 0;
    virtual double BonusPerStarAmount() const = 0;
    double CurrentBonusAmount() const { return CurrentStarsAmount() * BonusPerStarAmount(); }
};

/// The stars that the player holds and would gain, and what they add to the income.
class IStellarPrestigeRevampMenuUIModel : public virtual Object {
public:
    virtual double CurrentStarsAmount() const = 0;
    virtual double BaseStarEarningsBonus() const = 0;
    double TotalStarsEarningsBonus() const { return CurrentStarsAmount() * BaseStarEarningsBonus(); }

    // What a prestige would bring: without the bought bonus, by it, and in all.
    virtual double BaseStarsToBeObtainedAmount() const = 0;
    virtual double BonusStarsToBeObtainedAmount() const = 0;
    virtual double TotalStarsToBeObtainedAmount() const = 0;
    virtual double BonusToObtainAmount() const = 0;
    virtual Ref<IProgressBarModel> ProgressToNextStar() const = 0;
    virtual bool CanApplyPrestige() const = 0;
    virtual int MinStarsNeeded() const = 0;
    virtual Ref<IPrestigeInProgressWidgetUIModel> PrestigeInProgressWidgetUIModel() const = 0;

    // The bought bonus.
    virtual int CurrentStarGenerationLevel() const = 0;
    virtual double BaseStarGenerationBonus() const = 0;
    virtual double TotalStarGenerationBonus() const = 0;
    virtual bool IsStarGenerationBonusMaxLevel() const = 0;
    virtual Ref<IResourceUIModel> LevelUpStarGenerationCost() const = 0;
};

/// Serves the newer prestige menu.
class IStellarPrestigeRevampMenuUIService : public virtual Object {
public:
    virtual Ref<IStellarPrestigeRevampMenuUIModel> GetMenuUIModel() const = 0;
    virtual void OnPurchaseStarLevelButtonClicked() = 0;
    virtual void OnPurchaseStarLevelNoResources(int price) = 0;

    /// Carries the prestige out. The callback runs also when it is no longer possible.
    virtual void OnPrestigeStarsAnimationFinished(const Action<>& onPrestigeCompleted) = 0;
};

class StellarPrestigeRevampMenuUIService : public IStellarPrestigeRevampMenuUIService {
public:
    static void Describe(Type<StellarPrestigeRevampMenuUIService>& type);

    Ref<IStellarPrestigeRevampMenuUIModel> GetMenuUIModel() const override;
    void OnPurchaseStarLevelButtonClicked() override;
    void OnPurchaseStarLevelNoResources(int price) override;
    void OnPrestigeStarsAnimationFinished(const Action<>& onPrestigeCompleted) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IPrestigeService> _prestigeService;
    Inject<PrestigeUseCases> _prestigeUseCases;
    Inject<IResourcesUIService> _resourcesUIService;
};

} // namespace game
