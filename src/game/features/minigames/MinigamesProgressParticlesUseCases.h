/*
 * Declares the flight of a minigame's points as both its starter and its listener: the two
 * AddProgress methods launch an animation through Fly, and the overridden callbacks follow it. No
 * amount is stored here; the animation carries it.
 */
#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;
class IMinigamesEventsListener;
class IMinigamesSystem;
class IWorldToUIService;

/// Lets points fly to the bar of the minigame's menu, which fills as they land.
class MinigamesProgressParticlesUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<MinigamesProgressParticlesUseCases>& type);

    /// From the menu's own origin for that template.
    void AddProgress(double amount, const std::string& minigameTemplate);
    // The caller picks the service, since the origin may need the park's or the minigame's own.
    void AddProgressFromOrigin(double amount, const std::string& minigameTemplate, Node& originObject,
                               IWorldToUIService& worldToUIService);
    // Does nothing when no minigame is being played.
    void PauseMinigame();

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

private:
    void Fly(double amount, const Ref<ICurrencyRewardOrigin>& origin);
    void RefreshProgressBar();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<ICurrencyRewardPointsService> _pointsService;
};

} // namespace game
