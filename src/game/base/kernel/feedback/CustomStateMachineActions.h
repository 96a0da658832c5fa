#pragma once

#include "engine/graphs/GraphValue.h"
#include "engine/graphs/StateAction.h"
#include "game/Game.h"

namespace game {

/// The base of the game's own actions in state graphs.
class CustomStateMachineActions : public StateAction {};

} // namespace game
