#pragma once

#include "game/Game.h"

namespace game {

/// Marks a plain record as something that can be published on the message bus.
struct IMessageBusEvent {};

} // namespace game
