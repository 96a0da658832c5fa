#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"

namespace game {

/// The upgrades that a building of that kind has, in the order of their cards.
IGeneratorsUIService::Upgrades CreateGeneratorUpgrades(Container& container,
                                                       const Ref<GeneratorControllerBase>& building);

} // namespace game
