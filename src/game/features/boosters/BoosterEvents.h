#pragma once

// What the boosters tell the HUD over the message bus.

#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

struct BoosterStartedEvent {
    game::BoosterType BoosterType = game::BoosterType::None;
};

/// An offer went away untaken.
struct BoosterDismissedEvent {
    game::BoosterType BoosterType = game::BoosterType::None;
};

struct BoosterFinishedEvent {
    game::BoosterType BoosterType = game::BoosterType::None;
};

} // namespace game
