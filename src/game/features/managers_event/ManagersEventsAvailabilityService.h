#pragma once

#include "game/Game.h"

namespace game {

/// Whether the game holds managers events at all.
class IManagersEventsAvailabilityService : public virtual Object {
public:
    virtual bool IsAvailable() const = 0;
};

/// They are switched off, and the gachapon with them.
class ManagersEventsAvailabilityService : public IManagersEventsAvailabilityService {
public:
    bool IsAvailable() const override { return false; }
};

} // namespace game
