#pragma once

#include "game/ui/facilities/generators/IGeneratorsUIService.h"

namespace game::ui {

/// The upgrades that a building of that kind has, in the order of their cards.
IGeneratorsUIService::Upgrades CreateGeneratorUpgrades(Container& container,
                                                       const Ref<GeneratorControllerBase>& building);

} // namespace game::ui
