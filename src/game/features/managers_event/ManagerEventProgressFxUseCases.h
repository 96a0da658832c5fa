#pragma once

#include "game/features/managers_event/IManagersEventsService.h"
#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;
class IResourcesCacheService;
class MarketSystem;
class PeopleSystem;
class WeekdayEventMainMenuWidget;

/// Flies a special client's points to the event's card on the HUD, whose bar climbs as they land.
class ManagerEventProgressFxUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<ManagerEventProgressFxUseCases>& type);

    static constexpr const char* WEEKDAY_EVENT_PROGRESS_FX = "weekday_event_progress";
    /// Under this key, the points on their way are held back from the card.
    static constexpr const char* HeldPointsKey = "weekday_progress";

    /// Nothing flies while a menu or a build covers the park.
    void ShowEventProgressFx(const ManagerEventPointsData& points);

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override {}

private:
    WeekdayEventMainMenuWidget& Card() const;

    Inject<ICurrencyRewardPointsService> _pointsService;
    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<PeopleSystem> _peopleSystem;
};

} // namespace game
