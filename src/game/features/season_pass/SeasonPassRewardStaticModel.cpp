#include "game/features/season_pass/SeasonPassRewardStaticModel.h"

namespace game {

DESCRIBE(SeasonPassRewardStaticModel) {
    FIELDS(id, goal, type, amount);
    FIELD_AS(internalId, "internal_id");
    FIELD_AS(isPremium, "is_premium");
    FIELD_AS(isElite, "is_elite");
}

} // namespace game
