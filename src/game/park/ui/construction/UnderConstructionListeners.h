#pragma once

#include "game/Game.h"

namespace game {

/// Hears that the player wants to finish a construction with gems.
class IUnderConstructionWidgetEventsListener : public virtual Object {
public:
    virtual void OnCompleteRideEvolutionButtonClicked(const std::string& rideId) = 0;
};

/// Hears that the player finishes a construction for free.
class IUnderConstructionPopupWidgetEventsListener : public virtual Object {
public:
    virtual void OnCompleteRideEvolutionFreeButtonClicked(const std::string& rideId) = 0;
};

} // namespace game
