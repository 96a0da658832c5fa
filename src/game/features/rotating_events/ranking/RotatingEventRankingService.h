#pragma once

#include "game/base/kernel/collections/Range.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

class CallBase;
class CallFactory;
class IRankingController;
class IRankingModel;
class IRotatingEventsStaticModelService;
class ITimeProvider;
class ITokenEntitySystem;
class MarketGameStaticModel;
class RotatingEventRankingRewardStaticModel;
class RotatingEventRewardStaticModel;
class UserModel;

/// The server's ranking of an event, and the prizes of each place, which also hold among the made-up rivals.
/// Places count from 0.
class RotatingEventRankingService : public virtual Object {
public:
    static constexpr const char* SOLO_RANKING_NAME_PREFIX = "rotating_event_solo_";
    static constexpr const char* DEFAULT_NICK = "guest";
    static constexpr int SCORE_UPDATE_DELAY = 60; ///< In seconds.
    static constexpr double MAX_SCORE_AMOUNT = std::numeric_limits<double>::max();

    static void Describe(Type<RotatingEventRankingService>& type);

    // With the server. These name an event by the id of its run.

    /// Succeeds at once when the score is too low or the last one too recent, and fails for a player without a nick.
    void UpdateRankingScore(const std::string& id, int minScoreToRank, double score, bool force = false,
                            const Action<>& onSuccess = {}, const Action<>& onError = {});
    void UpdateNick(const std::string& nick, const Action<>& onSuccess, const Action<>& onError);

    /// Also claims the `unclaimedRewards` of the event's tracks. `onError` is told whether the server has answered,
    /// with a refusal.
    void ClaimRewards(const std::string& eventId, const List<std::string>& unclaimedRewards,
                      const Action<const GachaPrizes&>& onSuccess, const Action<bool>& onError);
    void RefreshRankings(const Action<>& onSuccess, const Action<>& onError);
    Ref<IRankingModel> GetSoloRanking(const std::string& id) const;

    // From the tables. These name an event by its template.
    List<Ref<RotatingEventRankingRewardStaticModel>> GetRankingRewards(const std::string& id) const;
    List<Range<int>> GetRankingRewardRanges(const std::string& id) const;
    Ref<RotatingEventRankingRewardStaticModel> FindRankingRewardForPosition(const std::string& id, int position) const;
    List<Ref<RotatingEventRewardStaticModel>> GetRewardsForPosition(const std::string& id, int position) const;

    /// The rides that the place may choose from, or just the gems when none can rise any more.
    List<Ref<RotatingEventRewardStaticModel>> GetSelectableRewardsForPosition(const std::string& id,
                                                                              int position) const;

    /// The token rides that are below their last level.
    List<std::string> GetPossibleTokenGenerators() const;

private:
    void Send(CallBase& call, const Action<>& onSuccess, const Action<>& onError);
    List<Ref<RotatingEventRewardStaticModel>> FindRewards(const List<std::string>& ids) const;

    Inject<UserModel> _userModel;
    Inject<CallFactory> _callFactory;
    Inject<ITimeProvider> _timeProvider;
    Inject<IRankingController> _rankingController;
    Inject<IRotatingEventsStaticModelService> _tables;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    int _lastScoreUpdate = 0;
};

} // namespace game
