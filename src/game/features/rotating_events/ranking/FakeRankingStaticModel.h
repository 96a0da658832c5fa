#pragma once

#include "game/base/kernel/collections/Range.h"

namespace game {

class FakeRankingGameStaticModel;

struct FakeRankingConstants {
    static constexpr const char* DEFAULT_SETTINGS = "default";
};

/// Which rivals fill a ranking.
class IFakeRankingStaticModel : public virtual Object {
public:
    /// With the player.
    virtual int RankingSize() const = 0;
    virtual List<Range<int>> DifficultyRanges() const = 0;

    /// The kinds of rivals, in order. A factor outside all ranges counts as in the last.
    virtual List<std::string> GetBotsByDifficulty(int difficultyFactor) const = 0;

    /// The place in the list of rivals at which this kind ends.
    virtual int GetBotsAmountByDifficulty(const std::string& botId, int difficultyFactor) const = 0;
};

/// The settings of a ranking, over their row.
class FakeRankingStaticModel : public IFakeRankingStaticModel {
public:
    explicit FakeRankingStaticModel(Ref<FakeRankingGameStaticModel> row);

    int RankingSize() const override;
    List<Range<int>> DifficultyRanges() const override;
    List<std::string> GetBotsByDifficulty(int difficultyFactor) const override;
    int GetBotsAmountByDifficulty(const std::string& botId, int difficultyFactor) const override;

private:
    int RangeOf(int difficultyFactor) const;

    Ref<FakeRankingGameStaticModel> _row;
};

} // namespace game
