/*
 * Starts flights of points and listens to them itself, so one object serves all flights at once.
 * It keeps no state between calls beyond its injected services; the callbacks tell flights apart
 * by the animation they are given.
 */
#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;
class IMinigamesEventsListener;
class IMinigamesSystem;
class IResourcesCacheService;
class PiratesGameController;

/// Lets points fly from a chest to the loot, and from there to the safe points.
class PiratesParticlesUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<PiratesParticlesUseCases>& type);

    // The type names the currency and also serves as the animation's id. Does nothing without a
    // loaded pirates game.
    void ShowProgressPoints(double points, Node& origin, Node& target, const std::string& type, bool werePointsCached);

    // Empty because the start is announced by ShowProgressPoints itself.
    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override {}
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

private:
    Ref<PiratesGameController> PlayingGame() const;
    // Quietly does nothing once the game is gone.
    void RefreshPoints();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<ICurrencyRewardPointsService> _pointsService;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<IMinigamesEventsListener> _eventsListener;
};

} // namespace game
