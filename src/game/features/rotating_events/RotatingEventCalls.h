#pragma once

#include "engine/core/JsonMapper.h"
#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Claims rewards of one track of the running event.
class CallUnlockRotatingEventReward : public CallWithPrizes {
public:
    void SetEventID(const std::string& eventId) { AddParameter("event_id", eventId); }
    void SetRewardIds(const List<std::string>& ids) { AddParameter("reward_ids", ToJson(ids).ToString()); }

protected:
    explicit CallUnlockRotatingEventReward(std::string path)
        : CallWithPrizes(std::move(path), Session::WhenMade, FillsPlayerAndDynamicData) {}
};

class CallUnlockRotatingEventFreeReward : public CallUnlockRotatingEventReward {
public:
    CallUnlockRotatingEventFreeReward() : CallUnlockRotatingEventReward("RotatingEvents/ClaimRewards") {}
};

class CallUnlockRotatingEventPremiumReward : public CallUnlockRotatingEventReward {
public:
    CallUnlockRotatingEventPremiumReward() : CallUnlockRotatingEventReward("RotatingEvents/ClaimPremiumPrize") {}
};

/// Enters the player's score in the server's ranking of an event.
class CallUpdateRanking : public CallBase {
public:
    CallUpdateRanking() : CallBase("RotatingEvents/UpdateRanking", Session::WhenMade, FillsPlayer | FillsRankingData) {}

    void SetEventID(const std::string& eventId) { AddParameter("event_id", eventId); }
    void SetScore(double score) { AddParameter("score", score); }
};

/// Fetches the server's ranking of the running event.
class CallRefreshRankings : public CallBase {
public:
    CallRefreshRankings() : CallBase("RotatingEvents/Refresh", Session::WhenMade, FillsPlayer | FillsRankingData) {}
};

/// Claims all that an ended event still owes the player: the prizes of the ranking, and what was reached on the tracks.
class CallSettleRotatingEvent : public CallWithPrizes {
public:
    void SetEventID(const std::string& eventId) { AddParameter("event_id", eventId); }
    void SetUnclaimedRewards(const List<std::string>& ids) { AddParameter("unclaimed_ids", ToJson(ids).ToString()); }

protected:
    explicit CallSettleRotatingEvent(std::string path)
        : CallWithPrizes(std::move(path), Session::WhenMade, FillsPlayerAndDynamicData) {}
};

/// The player's place is that in the server's ranking.
class CallClaimRankingRewards : public CallSettleRotatingEvent {
public:
    CallClaimRankingRewards() : CallSettleRotatingEvent("RotatingEvents/ClaimRankingRewards") {}
};

/// The player's place is that among the made-up rivals.
class CallClaimRankingClientRewards : public CallSettleRotatingEvent {
public:
    CallClaimRankingClientRewards() : CallSettleRotatingEvent("RotatingEvents/ClaimRankingRewardsClient") {}

    /// The winner's is 0.
    void SetPosition(int position) { AddParameter("position", position); }
    void SetSelectableRewards(const List<std::string>& ids) { AddParameter("reward_ids", ToJson(ids).ToString()); }
};

} // namespace game
