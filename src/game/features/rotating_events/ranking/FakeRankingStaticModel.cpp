/*
 * Answers questions about a ranking's make-up from its table row. The lists of kinds and amounts
 * are both indexed by difficulty range, so both lookups go through `RangeOf` and agree on the
 * range.
 */
#include "game/features/rotating_events/ranking/FakeRankingStaticModel.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"

namespace game {

REGISTER(FakeRankingStaticModel);

FakeRankingStaticModel::FakeRankingStaticModel(Ref<FakeRankingGameStaticModel> row) : _row(std::move(row)) {}

int FakeRankingStaticModel::RankingSize() const {
    return _row->ranking_size;
}

List<Range<int>> FakeRankingStaticModel::DifficultyRanges() const {
    return _row->DifficultyRanges();
}

List<std::string> FakeRankingStaticModel::GetBotsByDifficulty(int difficultyFactor) const {
    return ArrayUtils::SafeGet(_row->bots, RangeOf(difficultyFactor));
}

// The kind's place in its range's list is also the place of its amount, so both lists must keep
// the same order.
int FakeRankingStaticModel::GetBotsAmountByDifficulty(const std::string& botId, int difficultyFactor) const {
    return ArrayUtils::SafeGet(_row->bot_amounts, RangeOf(difficultyFactor),
                               GetBotsByDifficulty(difficultyFactor).IndexOf(botId));
}

int FakeRankingStaticModel::RangeOf(int difficultyFactor) const {
    const List<Range<int>> ranges = DifficultyRanges();
    const int index = ranges.FindIndex([&](const Range<int>& range) { return range.ContainsValue(difficultyFactor); });
    // No match is negative and becomes the last range, such as 3 of four.
    return index < 0 ? ranges.Count() - 1 : index;
}

} // namespace game
