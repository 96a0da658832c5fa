#pragma once

#include "backend/Commands.h"

namespace backend {

/// Opens the season of an id such as "SPRING_1700000000". One that comes while the pass's stored season still runs
/// keeps its claims and tracks: it is the same season to a game that lost the reply, or has an older save.
void StartSeason(Request& request, const std::string& passId, const std::string& seasonId);

/// Grants a reward of a pass, once, to a player who owns its track. Only the game knows the points.
void ClaimSeasonReward(Request& request, const std::string& passId, const std::string& rewardId);

/// Counts a reward as claimed if the player has claimed the one that it has replaced in the pass. Otherwise it
/// would be paid as well, even after the season.
void KeepClaimsOfReplacedRewards(Request& request);

/// Gives the player the tracks that a product of the store stands for, in the season that began last. When that ended
/// while the player was paying, they are the next season's.
void OpenSeasonTracks(Request& request, const std::string& productId);

} // namespace backend
