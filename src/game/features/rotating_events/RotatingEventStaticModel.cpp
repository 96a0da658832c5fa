/*
 * Binds the tables of events, prizes and ranking prizes to their models, and turns their raw text
 * and lists into a reward type and a range of places.
 */
#include "game/features/rotating_events/RotatingEventStaticModel.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(RotatingEventStaticModel) {
    FIELDS(id, type, rewards);
    // The text is the name in the table and the first argument is the member, so a member can be
    // renamed as long as its text stays.
    FIELD_AS(islandID, "island_id");
    FIELD_AS(questsGroupId, "quest_group_id");
    FIELD_AS(availableZones, "available_zones");
    FIELD_AS(rewardGoals, "reward_goals");
    FIELD_AS(rewardsPremium, "rewards_premium");
    FIELD_AS(rewardToAdvertise, "reward_to_advertise");
    FIELD_AS(soloRankingRewardTiers, "solo_ranking_reward_tiers");
    FIELD_AS(hoursShow, "hours_show");
    FIELD_AS(hoursStart, "hours_start");
    FIELD_AS(hoursEnd, "hours_end");
    FIELD_AS(minScoreForRank, "min_score_for_rank");
}

DESCRIBE(RotatingEventRewardStaticModel) {
    FIELDS(id, type, amount);
    FIELD_AS(internalId, "internal_id");
}

RotatingEventRewardType RotatingEventRewardStaticModel::Type() const {
    // The case must match here, unlike in ToRewardType: "gems" gives None, although IsNone() is
    // false for it.
    return ParseEnum<RotatingEventRewardType>(type).value_or(RotatingEventRewardType::None);
}

std::string RotatingEventRewardStaticModel::GachaId() const {
    if (Type() != RotatingEventRewardType::Gacha) {
        Debug::LogError("Asking for gacha id on non gacha reward");
        return {};
    }
    return internalId;
}

DESCRIBE(RotatingEventRankingRewardStaticModel) {
    FIELDS(id, rewards);
    FIELD_AS(positionRange, "position_range");
    FIELD_AS(selectableRewardPrefix, "selectable_reward_prefix");
}

Range<int> RotatingEventRankingRewardStaticModel::PositionRange() const {
    // A missing bound falls back to 0 by itself, so an empty list gives {0, 0} and does not read
    // past its end.
    return {positionRange.HasIndex(0) ? positionRange[0] : 0, positionRange.HasIndex(1) ? positionRange[1] : 0};
}

} // namespace game
