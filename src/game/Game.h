#pragma once

// What every header of the game starts with: the engine's everyday vocabulary, and the game's namespaces.

#include "engine/core/Container.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "engine/scene/Component.h"

namespace game {

using namespace engine;

// One for each top folder. They are inline, so a name needs its namespace only where two classes share it.
inline namespace buildings {}
inline namespace data {}
inline namespace events {}
inline namespace frameworks {}
inline namespace kernel {}
inline namespace minigames {}
inline namespace modules {}
inline namespace park {}
inline namespace quests {}
inline namespace server {}
inline namespace services {}
inline namespace ui {}

} // namespace game
