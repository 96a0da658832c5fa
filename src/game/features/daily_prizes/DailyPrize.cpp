/*
 * Joins a day's fixed quest data with the player's record of it, which may be absent. Without a
 * record the id is empty, the day can't be claimed and it counts as claimed.
 */
#include "game/features/daily_prizes/DailyPrize.h"

#include "game/base/data/quests/QuestDynamicModel.h"
#include "game/base/data/quests/QuestStaticModel.h"

namespace game {

std::string DailyPrize::Id() const {
    return _dynamicModel ? _dynamicModel->id : "";
}

std::string DailyPrize::StaticId() const {
    return _staticModel->id;
}

int DailyPrize::RewardOnDay() const {
    return _staticModel->goal_value.First();
}

std::string DailyPrize::Description() const {
    return _staticModel->description;
}

bool DailyPrize::CanBeClaimed() const {
    // Looks at completion alone, so a claim must also clear is_completed to make this false.
    return _dynamicModel && _dynamicModel->is_completed.Value();
}

bool DailyPrize::Claimed() const {
    return !_dynamicModel || _dynamicModel->is_claimed.Value();
}

} // namespace game
