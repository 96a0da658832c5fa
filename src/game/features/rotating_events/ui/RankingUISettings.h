#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// How high a place in a ranking is.
enum class eRankingRank { GOLD, SILVER, BRONZE, IRON, STANDARD };
ENUM_NAMES(eRankingRank, GOLD, SILVER, BRONZE, IRON, STANDARD);

/// The look of a row of one rank.
class RankUISettings : public virtual Object {
public:
    static void Describe(Type<RankUISettings>& type);

    eRankingRank rank = eRankingRank::STANDARD;
    Ref<Sprite> trophyIcon;
    Color backgroundPositionColor;
    Color backgroundPointsColor;
    Color backgroundUserColor;
    Color LabelsColor;
    Color backgroundTrophyColor;
    Ref<Sprite> gradient;
};

/// The look of the reward of one rank.
class RankRewardUISettings : public virtual Object {
public:
    static void Describe(Type<RankRewardUISettings>& type);

    eRankingRank rank = eRankingRank::STANDARD;
    Color backgroundColor;
};

/// The looks of the rankings.
class RankingUISettings : public virtual Object {
public:
    static void Describe(Type<RankingUISettings>& type);

    /// Each answers the first match, or nothing.
    Ref<RankUISettings> GetRankSettings(eRankingRank rank) const;
    Ref<RankRewardUISettings> GetRewardSettings(eRankingRank rank) const;

private:
    Array<Ref<RankUISettings>> _rankSettings;
    Array<Ref<RankRewardUISettings>> _rewardsSettings;
};

} // namespace game
