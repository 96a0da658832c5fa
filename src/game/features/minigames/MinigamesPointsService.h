/*
 * Declares the way minigames read and raise their event's progress, with an optional flight of
 * points. Callers pass the minigame, and the implementation finds the event from it through
 * EventOf. Adding and showing are separate steps, so ShowPointsEffects can animate points without
 * changing the progress.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMinigameController;
class IWorldToUIService;
class MinigameEventController;
class MinigamesProgressParticlesUseCases;
class WeekdayEventMinigameUseCases;

/// Adds a minigame's points to its event. A minigame without an event has none.
class IMinigamesPointsService : public virtual Object {
public:
    virtual double GetCurrentPoints(IMinigameController& minigame) const = 0;
    virtual bool HasCompletedGamePoints(IMinigameController& minigame) const = 0;

    // Zero or negative points change nothing and start no effect.
    virtual void AddPoints(IMinigameController& minigame, double points, bool shouldShowEffects) = 0;
    /// They fly from an object of the minigame's world.
    virtual void AddPointsFromOrigin(IMinigameController& minigame, double points, Node& origin,
                                     bool shouldShowEffects) = 0;
    virtual void ShowPointsEffects(IMinigameController& minigame, double points) = 0;
};

class MinigamesPointsService : public IMinigamesPointsService {
public:
    static void Describe(Type<MinigamesPointsService>& type);

    double GetCurrentPoints(IMinigameController& minigame) const override;
    bool HasCompletedGamePoints(IMinigameController& minigame) const override;

    void AddPoints(IMinigameController& minigame, double points, bool shouldShowEffects) override;
    void AddPointsFromOrigin(IMinigameController& minigame, double points, Node& origin,
                             bool shouldShowEffects) override;
    void ShowPointsEffects(IMinigameController& minigame, double points) override;

private:
    // Null when the minigame has no event, so callers check before they use it.
    Ref<MinigameEventController> EventOf(IMinigameController& minigame) const;

    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
    Inject<MinigamesProgressParticlesUseCases> _particles;
    Inject<IWorldToUIService> _parkWorldToUI;
    // Asked at the time of the call, because the service to resolve depends on the minigame's
    // template id.
    Inject<Container> _container;
};

} // namespace game
