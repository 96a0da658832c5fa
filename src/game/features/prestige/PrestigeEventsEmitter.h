#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class RotatingEventsService;

/// Tells the menus and the event's ranking.
class IPrestigeEventsEmitter : public virtual Object {
public:
    virtual void OnPrestigePointsAdded(double points) = 0;
    virtual void OnPrestigePointsProgressRefreshed() = 0;
};

/// Keeps the prestige menu, its button and the event's ranking up to date.
class PrestigeEventsEmitter : public IPrestigeEventsEmitter {
public:
    static void Describe(Type<PrestigeEventsEmitter>& type);

    void OnPrestigePointsAdded(double points) override;
    void OnPrestigePointsProgressRefreshed() override;

private:
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
