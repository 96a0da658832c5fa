/*
 * Works out how many levels a ride can gain at once toward its next tier, stopping just short of a
 * blocking construction milestone.
 */
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/ui/ride/IRideUIService.h"
#include "game/ui/UIServices.h"

namespace game {

class RideUIService : public IRideUIService {
public:
    RideTierTargetData GetTierTargetData(const Ref<GeneratorModelBase>& ride) const override {
        if (!ride || ride->Level() >= ride->LevelForNextTier()) {
            return {};
        }
        const int milestone = ride->GetBlockingConstructionMilestoneLevel(ride->Level(), ride->LevelForNextTier());
        const bool isBlocked = milestone >= 0;
        // The milestone level itself stays out of reach: at level 32, with the next tier at 50 and
        // a milestone at 40, the target is 39 and 7 levels are to be applied.
        const int target = isBlocked ? milestone - 1 : ride->LevelForNextTier();
        // At level 39 with a milestone at 40 nothing is left to apply, yet the blocked flag is
        // still reported.
        if (target <= ride->Level()) {
            return {.IsBlockedByConstructionMilestone = isBlocked};
        }
        return {target, isBlocked, target - ride->Level()};
    }
};

BIND_UI_SERVICE(IRideUIService, RideUIService);

} // namespace game
