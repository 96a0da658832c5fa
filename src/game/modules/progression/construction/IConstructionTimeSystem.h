/*
 * Interface to the timed constructions: Tick is given the elapsed time, and the const queries
 * report progress, unlocks, remaining time and gem cost for a zone.
 */
#pragma once

#include "game/Game.h"

namespace game::modules {

/// The timed constructions of the rides.
class IConstructionTimeSystem : public virtual Object {
public:
    virtual void Tick(float deltaTime) = 0;
    virtual bool IsConstructionInProgress(const std::string& zone) const = 0;
    virtual bool IsFirstBuildConstructionResearched(const std::string& zone) const = 0;
    // Depends on both the current level and the number of levels to be added.
    virtual bool IsConstructionMilestoneLevelUpUnlocked(const std::string& zone, int currentLevel,
                                                        int levelsAmount) const = 0;
    virtual int GetConstructionRemainingTime(const std::string& zone) const = 0;
    virtual int GetConstructionGemsCost(const std::string& zone) const = 0;
};

} // namespace game::modules
