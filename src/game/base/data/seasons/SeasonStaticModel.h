#pragma once

#include "game/Game.h"

namespace game {

/// A ranking season that repeats every day, week or month.
class SeasonStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonStaticModel>& type);

    std::string id;
    std::string mode; ///< The name of an `ESeasonMode`.
    bool elo_reduction = false;
    std::string prizes_prefix; ///< What the ids of its rewards contain.
    Array<std::string> ranking_names;
    std::string start; ///< The name of an `ESeasonPeriod`.
    Array<int> ignore_week_days;
    std::string language_key;
    bool delete_ranking = false;
    int elo_base = 0;
    float elo_reduce = 0;
    int pre_season_duration = 0; ///< In seconds.
};

/// What a season pays for a rating, a position or a share of the ranking.
class SeasonRewardStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonRewardStaticModel>& type);

    std::string id;
    int percent = 0;
    int position = 0;
    int min_elo = 0;
    int max_elo = 0;
    Array<std::string> resources;
    Array<int> amounts;
    Array<std::string> items;
    Array<int> item_amounts;
    std::string gacha;
    std::string rank;
};

} // namespace game
