/*
 * Turns each row of difficulty bounds into a range from its first two values, so that a row of 3
 * and 7 becomes 3 to 7.
 */
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"

#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

DESCRIBE(FakeRankingGameStaticModel) {
    FIELDS(ranking_size, difficulty_ranges, bots, bot_amounts);
}

List<Range<int>> FakeRankingGameStaticModel::DifficultyRanges() const {
    return difficulty_ranges.Select([](const List<int>& row) {
        return Range<int>{ArrayUtils::SafeGet(row, 0), ArrayUtils::SafeGet(row, 1)};
    });
}

} // namespace game
