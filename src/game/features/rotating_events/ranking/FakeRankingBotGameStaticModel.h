/*
 * Holds one table row about a kind of rival, and pairs its separate minimum and maximum columns
 * into ranges.
 */
#pragma once

#include "game/Game.h"
#include "game/base/kernel/collections/Range.h"

namespace game {

/// A kind of made-up rival in an event's ranking.
class FakeRankingBotGameStaticModel : public virtual Object {
public:
    static void Describe(Type<FakeRankingBotGameStaticModel>& type);

    // The bounds are passed on as they stand, with no check that the minimum is the smaller.
    Range<float> Multiplier() const { return {min_range_multiplier, max_range_multiplier}; }
    Range<int> DelayToUpdateInSeconds() const { return {min_range_delay, max_range_delay}; }

    float min_range_multiplier = 0;
    float max_range_multiplier = 0;
    double average_final_score = 0;
    int min_range_delay = 0;
    int max_range_delay = 0;
};

} // namespace game
