#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"

namespace game {

/// The figures that a building of that kind shows, in their order.
IGeneratorsUIService::Stats CreateGeneratorStats(Container& container, const Ref<GeneratorControllerBase>& building);

} // namespace game
