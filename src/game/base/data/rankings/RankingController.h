#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;

/// One row of a leaderboard.
class RankingItemModel : public virtual Object {
public:
    static void Describe(Type<RankingItemModel>& type);

    const std::string& Id() const { return id_user; }
    void SetId(const std::string& id) { id_user = id; }

    std::string id_user;
    std::string nick;
    double ranking_score = 0;
};

/// A leaderboard, and where the local user stands in it.
class IRankingModel : public virtual Object {
public:
    virtual int GetRankingCount() const = 0;
    virtual Ref<RankingItemModel> GetRankingItem(int index) const = 0;
    virtual int Position() const = 0;
    virtual void SetPosition(int position) = 0;
    virtual double Score() const = 0;
    virtual void SetScore(double score) = 0;
};

/// A leaderboard as the server sends it; a loop over it gives its rows in order.
class RankingModel : public IRankingModel {
public:
    static void Describe(Type<RankingModel>& type);

    int GetRankingCount() const override { return ranking.Count(); }
    Ref<RankingItemModel> GetRankingItem(int index) const override { return ranking[index]; }
    int Position() const override { return position; }
    void SetPosition(int value) override { position = value; }
    double Score() const override { return score; }
    void SetScore(double value) override { score = value; }

    auto begin() const { return ranking.begin(); }
    auto end() const { return ranking.end(); }

    List<Ref<RankingItemModel>> ranking;
    int position = 0;
    double score = 0;
};

/// How long a leaderboard stays fresh.
class RankingSettings : public virtual Object {
public:
    static void Describe(Type<RankingSettings>& type);

    float expirationDuration = 1800; ///< In seconds.
};

/// The server's leaderboards by id, kept in memory until they expire.
class IRankingController : public virtual Object {
public:
    using OnRefreshRanking = Action<>;

    /// Empty when the server has not sent it.
    virtual Ref<IRankingModel> GetRanking(const std::string& rankingId) const = 0;
    virtual bool IsRankingExpired(const std::string& rankingId) const = 0;

    /// The reply brings every ranking, whichever was asked for.
    virtual void RefreshRanking(const std::string& rankingId, const OnRefreshRanking& successCallback,
                                const OnRefreshRanking& errorCallback) = 0;
};

/// Keeps the leaderboards that the "rankingData" of a reply carries.
class RankingController : public IRankingController {
public:
    static void Describe(Type<RankingController>& type);

    Ref<IRankingModel> GetRanking(const std::string& rankingId) const override;
    bool IsRankingExpired(const std::string& rankingId) const override;
    void RefreshRanking(const std::string& rankingId, const OnRefreshRanking& successCallback,
                        const OnRefreshRanking& errorCallback) override;

    const Map<std::string, Ref<RankingModel>>& Rankings() const { return _ranking; }

    /// Replaces the rankings that are named, and leaves the others.
    void SetRankings(const Map<std::string, Ref<RankingModel>>& rankings);

private:
    Inject<RankingSettings> _settings;
    Inject<CallFactory> _callFactory;
    Map<std::string, Ref<RankingModel>> _ranking;
    Map<std::string, double> _lastRankingRefresh; ///< In real seconds since the start.
};

/// Binds the rankings and their settings.
struct DIRankingInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
