#pragma once

// What every header of the game starts with: the engine's everyday vocabulary.

#include "engine/core/Container.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "engine/scene/Component.h"

namespace game {

using namespace engine;

} // namespace game
