#pragma once

#include "game/Game.h"

namespace game {

class RotatingEventBaseController;

/// Hears what happens to the event.
class IRotatingEventsEventListener : public virtual Object {
public:
    virtual void OnRotatingEventStarted(RotatingEventBaseController& controller) = 0;
    virtual void OnRotatingEventFinished(RotatingEventBaseController& controller) = 0;

    /// The save that is being loaded is not of a running event.
    virtual void OnRotatingEventLoadAsFinished() = 0;
    virtual void OnProgressAdded(double percentage) = 0;
};

} // namespace game
