#pragma once

#include "game/features/figures/PremiumResearchController.h"

namespace game {

/// The premium researches of one type. It turns the level of the one that applies into a multiplier.
class ResearchTypeController : public virtual Object {
public:
    /// Stands for the level that the player has.
    static constexpr int CurrentLevel = -1;

    static void Describe(Type<ResearchTypeController>& type);

    void AddResearch(const Ref<PremiumResearchController>& research);
    void RefreshResearch(const Ref<PremiumResearchDynamicModel>& owned);
    const Map<std::string, Ref<PremiumResearchController>>& ResearchControllers() const { return _researches; }

    /// The one that applies to a generator; without an id, the first.
    Ref<PremiumResearchController> FindResearch(const std::string& shopId) const;

    /// 1 when no research applies or the player has no level of it.
    double GetMultiplier(const std::string& shopId, bool simulateNextLevel = false, int level = CurrentLevel,
                         bool secondaryBonus = false) const;
    bool GetResearchActiveState(const std::string& shopId) const;

    /// Empty unless the research is active and belongs to a rotating event.
    std::string GetActiveResearchEventID(const std::string& shopId) const;

    /// 1 plus the bonuses of all that are active, on any island.
    double GetActiveResearchesAccumulatedBonus(bool secondary) const;

protected:
    virtual double CalculateResearchBonus(const PremiumResearchController& research, int level, bool secondary) const;

private:
    static int GetTargetLevel(const PremiumResearchController& research, bool simulateNextLevel, int level);
    bool CountsOnCurrentIsland(const PremiumResearchController& research) const;

    Inject<MarketSystem> _marketSystem;
    Map<std::string, Ref<PremiumResearchController>> _researches;
};

/// A type whose bonus raises or lowers something by a rule.
class ResearchMultiplierController : public ResearchTypeController {
public:
    enum class eMultiplierType { DEFAULT, INCREASE, DECREASE, FLOOR };

    explicit ResearchMultiplierController(eMultiplierType multiplierType) : _multiplierType(multiplierType) {}

    double ApplyMultiplierType(double value) const;

protected:
    double CalculateResearchBonus(const PremiumResearchController& research, int level, bool secondary) const override;

private:
    eMultiplierType _multiplierType;
};

/// A type whose researches list the bonus of each level.
class ResearchInLevelController : public ResearchMultiplierController {
public:
    using ResearchMultiplierController::ResearchMultiplierController;

protected:
    double CalculateResearchBonus(const PremiumResearchController& research, int level, bool secondary) const override;
};

} // namespace game
