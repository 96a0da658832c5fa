#pragma once

#include "engine/ui/events/EventSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"

namespace game {

/// A press on a vehicle does not count through a menu, nor while a tutorial wants something else tapped.
inline bool IsVehicleTapAllowed(const Node& vehicle) {
    if (EventSystem::IsPointerOverUI()) {
        return false;
    }
    const Ref<FilteredInputModule> input = EventSystem::CurrentModule().As<FilteredInputModule>();
    return !input || !input->IsFilterEnabled() || input->clickableObject == vehicle.Name();
}

} // namespace game
