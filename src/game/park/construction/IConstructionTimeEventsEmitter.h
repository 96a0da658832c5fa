#pragma once

#include "game/Game.h"

namespace game {

/// Tells the ride and the menus that a construction has begun or ended.
class IConstructionTimeEventsEmitter : public virtual Object {
public:
    virtual void OnFirstBuildConstructionStarted(const std::string& zone, int researchTokenCost,
                                                 int durationSeconds) = 0;
    virtual void OnFirstBuildConstructionCompleted(const std::string& zone, bool acceleratedWithGems) = 0;
    virtual void OnConstructionMilestoneStarted(const std::string& zone, int researchTokenCost,
                                                int durationSeconds) = 0;
    virtual void OnConstructionMilestoneCompleted(const std::string& zone, bool acceleratedWithGems) = 0;
};

} // namespace game
