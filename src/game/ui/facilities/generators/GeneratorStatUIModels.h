#pragma once

#include "game/ui/facilities/generators/IGeneratorsUIService.h"

namespace game::ui {

/// The figures that a building of that kind shows, in their order.
IGeneratorsUIService::Stats CreateGeneratorStats(Container& container, const Ref<GeneratorControllerBase>& building);

} // namespace game::ui
