/*
 * Keeps leaderboards in memory together with the time at which each arrived. RefreshRanking only
 * sends the call; the data comes in through the "rankings" property, whose setter stores each
 * ranking and restarts its clock. GetRanking returns what is stored, fresh or not, so a caller
 * that needs current data has to ask IsRankingExpired as well.
 */
#include "game/base/data/rankings/RankingController.h"

#include "engine/scene/Assets.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

DESCRIBE(RankingItemModel) {
    FIELDS(id_user, nick, ranking_score);
}

DESCRIBE(RankingModel) {
    FIELDS(ranking, position, score);
}

DESCRIBE(RankingSettings) {
    FIELDS(expirationDuration);
}

DESCRIBE(RankingController) {
    INJECT(_settings, _callFactory);
    type.Property("rankings", nullptr, &RankingController::SetRankings);
}

Ref<IRankingModel> RankingController::GetRanking(const std::string& rankingId) const {
    return _ranking.GetOr(rankingId);
}

bool RankingController::IsRankingExpired(const std::string& rankingId) const {
    const double* refreshTime = _lastRankingRefresh.Find(rankingId);
    // An id that has never arrived counts as expired. With the default of 1800 seconds, a ranking
    // stored at second 100 expires at second 1900, that moment included.
    return !refreshTime || Time::RealSinceStart() - *refreshTime >= _settings->expirationDuration;
}

void RankingController::RefreshRanking(const std::string& rankingId, const OnRefreshRanking& successCallback,
                                       const OnRefreshRanking& errorCallback) {
    _callFactory->Create<CallRefreshRanking>()->Call(Unowned(successCallback), Unowned(errorCallback));
}

void RankingController::SetRankings(const Map<std::string, Ref<RankingModel>>& rankings) {
    for (const auto& [id, ranking] : rankings) {
        _ranking.Set(id, ranking);
        _lastRankingRefresh.Set(id, Time::RealSinceStart());
    }
}

void DIRankingInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<RankingSettings>());
    container.BindWithInterfaces<RankingController>().Eager();
}

} // namespace game
