/*
 * Looks up the colours and sprites of a ranking row or reward by rank, taking the first entry that
 * matches, so a later entry for the same rank has no effect.
 */
#include "game/features/rotating_events/ui/RankingUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(RankUISettings) {
    FIELDS(rank, trophyIcon, backgroundPositionColor, backgroundPointsColor, backgroundUserColor, LabelsColor,
           backgroundTrophyColor, gradient);
}

DESCRIBE(RankRewardUISettings) {
    FIELDS(rank, backgroundColor);
}

DESCRIBE(RankingUISettings) {
    FIELDS(_rankSettings, _rewardsSettings);
}

// A rank without an entry does not fall back to STANDARD, though an entry whose rank was left
// unset counts as STANDARD.
Ref<RankUISettings> RankingUISettings::GetRankSettings(eRankingRank rank) const {
    return _rankSettings.FindOrDefault([&](const auto& entry) { return entry->rank == rank; });
}

Ref<RankRewardUISettings> RankingUISettings::GetRewardSettings(eRankingRank rank) const {
    return _rewardsSettings.FindOrDefault([&](const auto& entry) { return entry->rank == rank; });
}

} // namespace game
