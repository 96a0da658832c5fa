#pragma once

#include "game/base/kernel/collections/Range.h"
#include "game/features/rotating_events/RotatingEventRewardType.h"

namespace game {

/// An event on an island of its own: its goals, rewards and hours.
class RotatingEventStaticModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventStaticModel>& type);

    std::string id;
    std::string islandID;
    std::string type;
    std::string questsGroupId;
    List<std::string> availableZones;
    List<float> rewardGoals;
    List<std::string> rewards;
    List<std::string> rewardsPremium;
    std::string rewardToAdvertise;
    List<std::string> soloRankingRewardTiers;
    int hoursShow = 0;
    int hoursStart = 0;
    int hoursEnd = 0;
    int minScoreForRank = 0;
};

/// One prize of a rotating event.
class RotatingEventRewardStaticModel : public virtual Object {
public:
    static void Describe(engine::Type<RotatingEventRewardStaticModel>& type);

    /// `None` when `type` names no kind exactly.
    RotatingEventRewardType Type() const;

    /// It is an empty slot of its track.
    bool IsNone() const { return EqualsIgnoreCase(type, "NONE"); }

    /// Empty unless it is a gacha.
    std::string GachaId() const;

    std::string id;
    std::string type;
    int amount = 0;
    std::string internalId;
};

/// The prizes for a range of places in the ranking.
class RotatingEventRankingRewardStaticModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventRankingRewardStaticModel>& type);

    /// The winner's place is 0.
    Range<int> PositionRange() const;

    std::string id;
    List<int> positionRange;
    List<std::string> rewards;
    std::string selectableRewardPrefix;
};

} // namespace game
