/*
 * Places the server's time within a season's current period and picks the rewards a user has
 * earned. Periods are derived from today's UTC date, so nothing is stored between calls. The
 * public time methods all build on CalculateDuration and CalculateSecondsElapsed, which share
 * CurrentSpan. Reward selection finds the user's index in a ranking and tests the season's rewards
 * in order.
 */
#include "game/base/data/seasons/SeasonSystem.h"

#include "game/base/data/rankings/RankingController.h"
#include "game/base/kernel/format/DateTimeExtensions.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

namespace {

constexpr int DaysInWeek = 7;

struct Span {
    int start = 0;
    int end = 0;
};

Span Between(DateTime start, DateTime end) {
    return {ToTimestamp(start), ToTimestamp(end)};
}

// Periods start at midnight UTC, and the end is the first moment outside. Any value other than
// weekly or monthly is treated as daily.
Span CurrentPeriod(ESeasonPeriod period) {
    const DateTime today = DateTime::UtcNow().Date();
    if (period == ESeasonPeriod::WEEKLY) {
        const DateTime monday = StartOfWeek(today, DayOfWeek::Monday);
        return Between(monday, monday.AddDays(DaysInWeek));
    }
    if (period == ESeasonPeriod::MONTHLY) {
        // The month's last day belongs to no season.
        const DateTime first(today.Year(), today.Month(), 1);
        // April runs from the 1st to the 30th at 00:00, so at noon on the 30th the season is 43200
        // seconds past its end.
        return Between(first, first.AddMonths(1).AddDays(-1));
    }
    return Between(today, today.AddDays(1));
}

Span CurrentSpan(const ISeason& season, bool includePreSeason) {
    Span span = CurrentPeriod(season.Period());
    // Only the start moves; the end is the same with or without the pre-season.
    span.start += includePreSeason ? 0 : season.PreSeasonDuration();
    return span;
}

// Tests one kind of condition only: rating first, then position, then percentage. `index` counts
// from 0 in the ranking's order.
bool IsEarned(const ISeasonReward& reward, const IRankingModel& ranking, int index) {
    if (reward.MinElo() >= 1 || reward.MaxElo() > 0) {
        const double score = ranking.GetRankingItem(index)->ranking_score;
        return score >= reward.MinElo() && score < reward.MaxElo();
    }
    if (reward.Position() >= 1) {
        return index < reward.Position();
    }
    // Leaving out one entry makes the last index 100%. A ranking of one has no others, and
    // returning here avoids dividing by zero.
    const int others = ranking.GetRankingCount() - 1;
    if (reward.Percentage() < 1 || others == 0) {
        return false;
    }
    // With 5 entries, index 1 is 1 / 4 * 100 = 25, so a reward for 25 percent pays indexes 0 and
    // 1.
    return static_cast<float>(index) / static_cast<float>(others) * 100 <= static_cast<float>(reward.Percentage());
}

} // namespace

DESCRIBE(SeasonSystem) {
    INJECT(_seasonsWarehouse, _serverTime, _rankingController);
}

Ref<ISeason> SeasonSystem::GetFirstNotFinishedSeason() const {
    return _seasonsWarehouse->All().FindOrDefault([this](const auto& season) { return !HasFinished(season->Id()); });
}

bool SeasonSystem::IsPreSeason(const std::string& seasonId) const {
    return CalculateSecondsElapsed(seasonId, true) < CalculatePreSeasonDuration(seasonId);
}

bool SeasonSystem::HasStarted(const std::string& seasonId) const {
    // Elapsed time is 0 for an unknown season, which would pass as started without the Find.
    // HasFinished needs it for the same reason.
    return _seasonsWarehouse->Find(seasonId) && CalculateSecondsElapsed(seasonId, false) >= 0;
}

bool SeasonSystem::HasFinished(const std::string& seasonId) const {
    return _seasonsWarehouse->Find(seasonId) && CalculateSecondsRemaining(seasonId) <= 0;
}

int SeasonSystem::CalculateDuration(const std::string& seasonId, bool includePreSeason) const {
    const Ref<ISeason> season = _seasonsWarehouse->Find(seasonId);
    const Span span = season ? CurrentSpan(*season, includePreSeason) : Span();
    return span.end - span.start;
}

int SeasonSystem::CalculateSecondsElapsed(const std::string& seasonId, bool includePreSeason) const {
    const Ref<ISeason> season = _seasonsWarehouse->Find(seasonId);
    return season ? _serverTime->GetServerTimestamp() - CurrentSpan(*season, includePreSeason).start : 0;
}

int SeasonSystem::CalculateSecondsRemaining(const std::string& seasonId) const {
    // The start cancels out, leaving end minus now. A daily season with a 3600-second pre-season
    // has, at 06:00, 82800 - 18000 = 64800 seconds left.
    return CalculateDuration(seasonId, false) - CalculateSecondsElapsed(seasonId, false);
}

int SeasonSystem::CalculatePreSeasonDuration(const std::string& seasonId) const {
    // The two spans differ only in their start, so this gives the pre-season's length, or 0 for an
    // unknown season.
    return CalculateDuration(seasonId, true) - CalculateDuration(seasonId, false);
}

int SeasonSystem::CalculatePreSeasonSecondsRemaining(const std::string& seasonId) const {
    // Goes below zero once the season has started, hence the floor.
    return std::max(0, CalculatePreSeasonDuration(seasonId) - CalculateSecondsElapsed(seasonId, true));
}

Ref<ISeasonReward> SeasonSystem::SelectReward(const std::string& userId, const std::string& rankingId,
                                              const std::string& seasonId) const {
    const Ref<ISeason> season = _seasonsWarehouse->Find(seasonId);
    const Ref<IRankingModel> ranking = _rankingController->GetRanking(rankingId);
    if (!season || !ranking) {
        return nullptr;
    }
    for (int index = 0; index < ranking->GetRankingCount(); ++index) {
        if (ranking->GetRankingItem(index)->id_user == userId) {
            // The user's first entry decides: if no reward fits it, the result is null and later
            // entries are not tried.
            return season->Rewards().FindOrDefault(
                [&](const auto& reward) { return IsEarned(*reward, *ranking, index); });
        }
    }
    return nullptr;
}

List<Ref<ISeasonReward>> SeasonSystem::SelectRewards(const std::string& userId, const std::string& seasonId) const {
    List<Ref<ISeasonReward>> rewards;
    const Ref<ISeason> season = _seasonsWarehouse->Find(seasonId);
    for (int index = 0; season && index < season->RankingsCount(); ++index) {
        if (const std::string rankingId = season->GetRankingName(index); !rankingId.empty()) {
            // A null is added too, so the list has one entry per named ranking. Empty names add
            // none, which can shift later entries against the ranking indexes.
            rewards.Add(SelectReward(userId, rankingId, seasonId));
        }
    }
    return rewards;
}

// The warehouses are bound under their interfaces because that is how SeasonSystem and
// SeasonsWarehouse ask for them.
void DISeasonsInstaller::InstallBindings(Container& container) {
    container.Bind<SeasonFactory>();
    container.Bind<SeasonRewardFactory>();
    container.Bind<SeasonsWarehouse, IWarehouse<ISeason>>();
    container.Bind<SeasonRewardsWarehouse, IWarehouse<ISeasonReward>>();
    container.Bind<SeasonSystem>();
}

} // namespace game
