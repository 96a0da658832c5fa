/*
 * Registers a season pass reward; its three camel-case members go by snake-case names.
 */
#include "game/events/season_pass/SeasonPassRewardStaticModel.h"

namespace game::events {

DESCRIBE(SeasonPassRewardStaticModel) {
    FIELDS(id, goal, type, amount);
    FIELD_AS(internalId, "internal_id");
    FIELD_AS(isPremium, "is_premium");
    FIELD_AS(isElite, "is_elite");
}

} // namespace game::events
