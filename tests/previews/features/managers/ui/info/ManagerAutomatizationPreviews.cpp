/*
 * Hands the three manager automatization preview models of the header to REGISTER, one by one.
 */
#include "previews/features/managers/ui/info/ManagerAutomatizationPreviews.h"

namespace game {

REGISTER(TestGeneratorManagerAutomatizationArrowWidgetUIModel);
REGISTER(TestGeneratorManagerAutomatizationWidgetUIModel);
REGISTER(TestGeneratorManagerAutomatizationMenuUIModel);

} // namespace game
