/*
 * Works out how far a ride can be levelled towards its next tier, stopping one level short of a
 * construction milestone in between.
 */
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/ui/core/installers/UIServices.h"
#include "game/ui/facilities/ride/IRideUIService.h"

namespace game::ui {

class RideUIService : public IRideUIService {
public:
    RideTierTargetData GetTierTargetData(const Ref<GeneratorModelBase>& ride) const override {
        if (!ride || ride->Level() >= ride->LevelForNextTier()) {
            return {};
        }
        // A negative milestone means that none blocks. At level 10, with the next tier at 25 and a
        // milestone at 20, the target is 19, which leaves 9 levels.
        const int milestone = ride->GetBlockingConstructionMilestoneLevel(ride->Level(), ride->LevelForNextTier());
        const bool isBlocked = milestone >= 0;
        const int target = isBlocked ? milestone - 1 : ride->LevelForNextTier();
        // At level 19 before milestone 20 no level is left, so only the flag is reported.
        if (target <= ride->Level()) {
            return {.IsBlockedByConstructionMilestone = isBlocked};
        }
        return {target, isBlocked, target - ride->Level()};
    }
};

BIND_UI_SERVICE(IRideUIService, RideUIService);

} // namespace game::ui
