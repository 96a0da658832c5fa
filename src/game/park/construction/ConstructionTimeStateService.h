#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;
class MarketSystem;
class SaveSystem;

/// From now on the ride can be levelled past the milestone.
void MarkMilestoneResearched(GeneratorModelBase& ride, int level);

/// What the constructions change in the park. A zone without a generator is left alone.
class IConstructionTimeStateService : public virtual Object {
public:
    virtual void SetFirstBuildConstructionEndTimestamp(const std::string& zone, int endTimestamp) = 0;
    virtual void MarkFirstBuildResearchCompleted(const std::string& zone) = 0;
    virtual void StartConstructionMilestone(const std::string& zone, int milestoneLevel, int endTimestamp) = 0;
    virtual void CompleteConstructionMilestone(const std::string& zone, int milestoneLevel) = 0;
    virtual bool TryToLevelUpGeneratorWithoutCost(const std::string& zone) = 0;
    virtual void SaveGame() = 0;
};

/// Writes into the rides' models.
class ConstructionTimeStateService : public IConstructionTimeStateService {
public:
    static void Describe(Type<ConstructionTimeStateService>& type);

    void SetFirstBuildConstructionEndTimestamp(const std::string& zone, int endTimestamp) override;
    void MarkFirstBuildResearchCompleted(const std::string& zone) override;
    void StartConstructionMilestone(const std::string& zone, int milestoneLevel, int endTimestamp) override;
    void CompleteConstructionMilestone(const std::string& zone, int milestoneLevel) override;
    bool TryToLevelUpGeneratorWithoutCost(const std::string& zone) override;
    void SaveGame() override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
