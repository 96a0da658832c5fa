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

/// Claims the prizes of the player's place in the server's ranking.
class CallClaimRankingRewards : public CallWithPrizes {
public:
    CallClaimRankingRewards()
        : CallWithPrizes("RotatingEvents/ClaimRankingRewards", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetEventID(const std::string& eventId) { AddParameter("event_id", eventId); }
};

/// Claims the prizes of the player's place among the made-up rivals.
class CallClaimRankingClientRewards : public CallWithPrizes {
public:
    CallClaimRankingClientRewards()
        : CallWithPrizes("RotatingEvents/ClaimRankingRewardsClient", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetEventID(const std::string& eventId) { AddParameter("event_id", eventId); }

    /// The winner's is 0.
    void SetPosition(int position) { AddParameter("position", position); }
    void SetSelectableRewards(const List<std::string>& ids) { AddParameter("reward_ids", ToJson(ids).ToString()); }
};

} // namespace game
