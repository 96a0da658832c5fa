/*
 * Makes three UI model types known to the type registry and holds no other code.
 */
#include "game/features/managers/ui/info/TestGeneratorManagerAutomatizationUIModels.h"

namespace game {

REGISTER(TestGeneratorManagerAutomatizationArrowWidgetUIModel);
REGISTER(TestGeneratorManagerAutomatizationWidgetUIModel);
REGISTER(TestGeneratorManagerAutomatizationMenuUIModel);

} // namespace game
