#pragma once

#include "game/Game.h"
#include "game/base/kernel/collections/Range.h"

namespace game {

/// Which made-up rivals fill an event's ranking at each difficulty.
class FakeRankingGameStaticModel : public virtual Object {
public:
    static void Describe(Type<FakeRankingGameStaticModel>& type);

    /// A row of one value is the range of just that value.
    List<Range<int>> DifficultyRanges() const;

    int ranking_size = 0;
    Array<Array<int>> difficulty_ranges;
    Array<Array<std::string>> bots;
    Array<Array<int>> bot_amounts;
};

} // namespace game
