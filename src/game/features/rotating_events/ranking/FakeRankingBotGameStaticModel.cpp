/*
 * Lists the fields of a rival kind's row for its type description.
 */
#include "game/features/rotating_events/ranking/FakeRankingBotGameStaticModel.h"

namespace game {

DESCRIBE(FakeRankingBotGameStaticModel) {
    FIELDS(min_range_multiplier, max_range_multiplier, average_final_score, min_range_delay, max_range_delay);
}

} // namespace game
