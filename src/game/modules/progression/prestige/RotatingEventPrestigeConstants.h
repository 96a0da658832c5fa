#pragma once

#include "game/Game.h"

namespace game::modules {

/// How visits to an event island are counted and reported.
struct RotatingEventPrestigeConstants {
    static constexpr const char* ENTER_EVENT_UNIQUE_OBJECTIVE = "event_entered";
    static constexpr const char* ROTATING_EVENT_ENTER_STATISTIC = "rotating_event_entered";
};

} // namespace game::modules
