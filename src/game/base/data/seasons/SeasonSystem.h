#pragma once

#include "game/base/data/seasons/Season.h"

namespace game {

class IRankingController;
class ServerTimeController;

/// Tells where a season stands in its current period, and what a player's rankings earn in it.
/// Times are whole seconds. An unknown season gives 0, false or nothing.
class SeasonSystem : public virtual Object {
public:
    static void Describe(Type<SeasonSystem>& type);

    void Initialize() {}
    Ref<ISeason> GetFirstNotFinishedSeason() const;

    // A period begins with its pre-season, and the season starts after that.
    bool IsPreSeason(const std::string& seasonId) const;
    bool HasStarted(const std::string& seasonId) const;
    bool HasFinished(const std::string& seasonId) const;

    int CalculateDuration(const std::string& seasonId, bool includePreSeason) const;
    int CalculateSecondsElapsed(const std::string& seasonId, bool includePreSeason) const;
    int CalculateSecondsRemaining(const std::string& seasonId) const;
    int CalculatePreSeasonDuration(const std::string& seasonId) const;
    int CalculatePreSeasonSecondsRemaining(const std::string& seasonId) const;

    /// The first of the season's rewards that the user earns in that ranking.
    Ref<ISeasonReward> SelectReward(const std::string& userId, const std::string& rankingId,
                                    const std::string& seasonId) const;

    /// One for each ranking of the season; it is empty where the user earns none.
    List<Ref<ISeasonReward>> SelectRewards(const std::string& userId, const std::string& seasonId) const;

private:
    Inject<IWarehouse<ISeason>> _seasonsWarehouse;
    Inject<ServerTimeController> _serverTime;
    Inject<IRankingController> _rankingController;
};

/// Binds the seasons.
struct DISeasonsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
