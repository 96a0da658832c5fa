#pragma once

#include "game/Game.h"

namespace game {

class PremiumResearchController;
class PremiumResearchSystem;
class RotatingEventsService;

/// Reads a bonus research. One that was not bought for the running event is at level 0, and multiplies by 1.
class IPrestigeMultiplierBonusService : public virtual Object {
public:
    virtual int GetMaxLevel(const std::string& bonusId) const = 0;
    virtual int GetCurrentLevel(const std::string& bonusId) const = 0;
    virtual bool IsAtMaxLevel(const std::string& bonusId) const = 0;
    virtual double GetMultiplierBonus(const std::string& bonusId, bool nextLevel) const = 0;
    virtual float GetBonusValuePerLevel(const std::string& researchId) const = 0;
};

/// Reads the bonus from the premium researches.
class PrestigeMultiplierBonusService : public IPrestigeMultiplierBonusService {
public:
    static void Describe(Type<PrestigeMultiplierBonusService>& type);

    int GetMaxLevel(const std::string& bonusId) const override;
    int GetCurrentLevel(const std::string& bonusId) const override;
    bool IsAtMaxLevel(const std::string& bonusId) const override;
    double GetMultiplierBonus(const std::string& bonusId, bool nextLevel) const override;
    float GetBonusValuePerLevel(const std::string& researchId) const override;

private:
    Ref<PremiumResearchController> FindCounting(const std::string& bonusId) const;

    Inject<PremiumResearchSystem> _premiumResearches;
    Inject<RotatingEventsService> _rotatingEvents;
};

} // namespace game
