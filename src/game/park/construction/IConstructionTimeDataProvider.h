/*
 * Gathers the questions that the construction rules and the payments ask about rides, time, prices
 * and funds, without any way to change them. Start checks combine the feature switch, the ride's
 * state and the blocking milestone, while ticks compare stored end times with what remains. Only
 * GetMilestoneBlockingNextLevel has a body, built on two of the virtual queries.
 */
#pragma once

#include "game/park/construction/ConstructionTimePersistentData.h"

namespace game {

/// What the constructions read of the park. A zone is of the current island unless another is named, and one without
/// a generator answers false, 0 or `NoMilestone`.
class IConstructionTimeDataProvider : public virtual Object {
public:
    using Zone = const std::string&;

    // Lies below every valid level, so callers can test for a milestone with `>= 0` as well as by
    // comparing with this constant.
    static constexpr int NoMilestone = -1;

    virtual bool IsConstructionTimeEnabled() const = 0;
    virtual int GetServerTimestamp() const = 0;

    virtual List<std::string> GetIslandIds() const = 0;
    virtual List<std::string> GetAttractionRideIds(const std::string& islandId) const = 0;
    virtual List<std::string> GetCurrentIslandAttractionRideIds() const = 0;
    virtual std::optional<ConstructionTimeGeneratorPersistentData> TryGetConstructionState(const std::string& islandId,
                                                                                           Zone zone) const = 0;

    virtual bool HasGenerator(Zone zone) const = 0;
    virtual bool HasGeneratorController(Zone zone) const = 0;
    virtual bool IsAttractionRide(Zone zone) const = 0;
    virtual int GetGeneratorLevel(Zone zone) const = 0;

    /// As far as its last level and its manager go.
    virtual bool CanPerformLevelUp(Zone zone, int levelsAmount) const = 0;

    virtual bool RequiresFirstBuildConstruction(Zone zone) const = 0;
    virtual bool IsFirstBuildConstructionInProgress(Zone zone) const = 0;
    // Above 0 from the start until the completion clears it, even once the time has passed. This
    // is what keeps an expired build from being started again.
    virtual int GetFirstBuildConstructionEndTimestamp(Zone zone) const = 0;
    // In seconds. The tick completes a pending build as soon as this falls below 1.
    virtual int GetFirstBuildConstructionRemainingTime(Zone zone) const = 0;
    virtual int GetFirstBuildResearchCost(Zone zone) const = 0;
    virtual int GetFirstBuildDurationSeconds(Zone zone) const = 0;

    virtual int GetBlockingConstructionMilestoneLevel(Zone zone, int currentLevel, int targetLevel) const = 0;
    // Covers a single step: at level 9 it asks about going from 9 to 10, whatever number of levels
    // the player wants.
    int GetMilestoneBlockingNextLevel(Zone zone) const {
        const int level = GetGeneratorLevel(zone);
        return GetBlockingConstructionMilestoneLevel(zone, level, level + 1);
    }
    virtual bool IsConstructionMilestoneInProgress(Zone zone) const = 0;
    // Has to be read before the milestone is completed, which resets it.
    virtual int GetConstructionMilestoneInProgressLevel(Zone zone) const = 0;
    virtual int GetConstructionMilestoneEndTimestamp(Zone zone) const = 0;
    virtual int GetConstructionMilestoneRemainingTime(Zone zone) const = 0;
    virtual int GetConstructionMilestoneResearchCost(Zone zone, int milestoneLevel) const = 0;
    virtual int GetConstructionMilestoneDurationSeconds(Zone zone, int milestoneLevel) const = 0;

    virtual double GetGeneratorLevelUpPrice(Zone zone, bool setPrice, double priceToSet) const = 0;

    /// The island whose money pays its build.
    virtual std::string GetGeneratorBuildCostIslandId(Zone zone) const = 0;
    virtual double GetMoneyAmountForGeneratorPurchase(Zone zone) const = 0;
    virtual bool HasResearchTokens(int amount) const = 0;
    // Takes seconds and gives the gems that buy them off, despite the direction its name suggests.
    // The construction system calls it only with at least 1 second.
    virtual int GetAmountNeededToConvertGemsToOfflineTime(int seconds) const = 0;
    virtual bool CanAffordGems(int amount) const = 0;
};

} // namespace game
