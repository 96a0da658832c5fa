/*
 * Adds points to a season pass, and can hold them back from display in a resource cache. The pass
 * gets its points at once in every case; the shown total is the pass's points less the cached
 * ones, until ReleasePointsInCache lowers the cache. The variants with particles add the points
 * first and then start the flight of tickets. The variants for the current pass look it up and
 * pass it on to the others.
 */
#include "game/features/season_pass/SeasonPassPointsUseCases.h"

#include "engine/ui/RectTransform.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(SeasonPassPointsUseCases) {
    INJECT(_seasonPassSystem, _cache, _currencyRewards, _uiSystem);
}

void SeasonPassPointsUseCases::AddPointsToCurrentSeasonPass(int points, bool addToCache, const std::string& sourceId) {
    if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
        AddPointsToSeasonPass(*pass, points, addToCache, sourceId);
    }
}

void SeasonPassPointsUseCases::AddPointsToSeasonPass(ISeasonPassEventController& pass, int points, bool addToCache,
                                                     const std::string& sourceId) {
    if (addToCache) {
        // The cache is filled before the pass, so whatever AddPoints sets off finds these points
        // already held back. From 100 points, adding 20 leads to 120 in the pass, 20 in the cache
        // and 100 shown.
        _cache->AddCacheAmount(SEASON_PASS_POINTS_ID, points);
    }
    pass.AddPoints(points, sourceId);
}

void SeasonPassPointsUseCases::AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache,
                                                                        const std::string& sourceId) {
    const Ref<NewSeasonPassMenu> menu = _uiSystem->FindVisibleMenu<NewSeasonPassMenu>();
    // The tickets need a target that is on screen, so the HUD's widget stands in when the menu is
    // not visible.
    Node& target = menu ? menu->GetPrizesTabObject() : _uiSystem->GetMainMenu().GetSeasonPassWidgetSceneObject();
    AddPointsToCurrentSeasonPassWithParticle(points, addToCache, {_uiSystem->UIContainer().GetNode(), target},
                                             sourceId);
}

void SeasonPassPointsUseCases::AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache,
                                                                        const Flight& flight,
                                                                        const std::string& sourceId) {
    // Without a current pass no tickets fly either, so the flight's callbacks are not handed on.
    if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
        AddPointsToSeasonPassWithParticle(*pass, points, addToCache, flight, sourceId);
    }
}

void SeasonPassPointsUseCases::AddPointsToSeasonPassWithParticle(ISeasonPassEventController& pass, int points,
                                                                 bool addToCache, const Flight& flight,
                                                                 const std::string& sourceId) {
    // The points are given before the animation is requested, so they do not depend on the tickets
    // arriving.
    AddPointsToSeasonPass(pass, points, addToCache, sourceId);
    CurrencyRewardCreateInfo tickets;
    tickets.CurrencyType = SEASON_PASS_POINTS_ID;
    tickets.Amount = points;
    tickets.Source = flight.source;
    tickets.Target = flight.target;
    tickets.AddGlobalListener = false;
    _currencyRewards->ShowCurrencyReward(tickets, flight.onStarted, flight.listener);
}

int SeasonPassPointsUseCases::GetCurrentSeasonPassPointsWithCache() const {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    return pass ? GetSeasonPassPointsWithCache(*pass->Model()) : 0;
}

int SeasonPassPointsUseCases::GetSeasonPassPointsWithCache(const SeasonPassEventModel& pass) const {
    // The cache has one amount for the points id, not one for each pass, so the same amount is
    // taken off whichever pass is given.
    return pass.SeasonPassPoints - GetPointsInCache();
}

Ref<IRewardStepController> SeasonPassPointsUseCases::GetPrevRewardWithCache(const SeasonPassEventModel& pass) const {
    // Looks one point further than GetNextRewardWithCache. With 50 points and 10 of them cached,
    // this asks from 41 and the other from 40.
    return pass.GetPreviousReward(GetSeasonPassPointsWithCache(pass) + 1);
}

Ref<IRewardStepController> SeasonPassPointsUseCases::GetNextRewardWithCache(const SeasonPassEventModel& pass) const {
    return pass.GetNextReward(GetSeasonPassPointsWithCache(pass));
}

int SeasonPassPointsUseCases::GetPointsInCache() const {
    return ToInt(_cache->GetCachedAmount(SEASON_PASS_POINTS_ID));
}

void SeasonPassPointsUseCases::ReleasePointsInCache(int points) {
    // Limits the release to what the cache holds, and never below 0. With 30 cached, asking for 50
    // releases 30, and asking for -5 releases 0.
    _cache->ReleaseAmount(SEASON_PASS_POINTS_ID, std::max(std::min(points, GetPointsInCache()), 0));
}

} // namespace game
