#pragma once

#include "game/Game.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraUISystem;
class ICurrencyRewardAnimationEventsListener;
class IResourcesCacheService;
class IRewardStepController;
class ISeasonPassEventController;
class ISeasonPassEventSystem;
class SeasonPassEventModel;

/// Gives the player points of a pass. Those that are added to the cache count at once, but the menu's bar shows them
/// only as they are released. Without a current pass, nothing is added.
class SeasonPassPointsUseCases : public virtual Object {
public:
    static constexpr const char* SEASON_PASS_POINTS_ID = "season_pass_points";

    /// The way of the tickets that fly across the screen.
    struct Flight {
        Ref<Node> source;
        Ref<Node> target;
        Action<> onStarted;
        Ref<ICurrencyRewardAnimationEventsListener> listener;
    };

    static void Describe(Type<SeasonPassPointsUseCases>& type);

    void AddPointsToCurrentSeasonPass(int points, bool addToCache, const std::string& sourceId);
    void AddPointsToSeasonPass(ISeasonPassEventController& pass, int points, bool addToCache,
                               const std::string& sourceId);
    /// From the middle of the screen to the prizes' tab, or to the HUD's button.
    void AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache, const std::string& sourceId);
    void AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache, const Flight& flight,
                                                  const std::string& sourceId);
    void AddPointsToSeasonPassWithParticle(ISeasonPassEventController& pass, int points, bool addToCache,
                                           const Flight& flight, const std::string& sourceId);

    // The points that are shown, and the steps before and after them.
    int GetCurrentSeasonPassPointsWithCache() const;
    int GetSeasonPassPointsWithCache(const SeasonPassEventModel& pass) const;
    Ref<IRewardStepController> GetPrevRewardWithCache(const SeasonPassEventModel& pass) const;
    Ref<IRewardStepController> GetNextRewardWithCache(const SeasonPassEventModel& pass) const;

    int GetPointsInCache() const;
    void ReleasePointsInCache(int points);
    void ReleaseAllPointsInCache() { ReleasePointsInCache(GetPointsInCache()); }

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IResourcesCacheService> _cache;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
