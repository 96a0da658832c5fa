#pragma once

// What the boosters tell the HUD over the message bus.

#include "game/park/generators/boosters/BoosterStaticModel.h"

namespace game::park {

struct BoosterStartedEvent {
    park::BoosterType BoosterType = park::BoosterType::None;
};

/// An offer went away untaken.
struct BoosterDismissedEvent {
    park::BoosterType BoosterType = park::BoosterType::None;
};

struct BoosterFinishedEvent {
    park::BoosterType BoosterType = park::BoosterType::None;
};

} // namespace game::park
