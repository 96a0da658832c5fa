/*
 * Registers the members of both templates by name; a new member that should be described must be
 * added here too.
 */
#include "game/base/data/seasons/SeasonStaticModel.h"

namespace game {

DESCRIBE(SeasonStaticModel) {
    FIELDS(id, mode, elo_reduction, prizes_prefix, ranking_names, start, ignore_week_days, language_key, delete_ranking,
           elo_base, elo_reduce, pre_season_duration);
}

DESCRIBE(SeasonRewardStaticModel) {
    FIELDS(id, percent, position, min_elo, max_elo, resources, amounts, items, item_amounts, gacha, rank);
}

} // namespace game
