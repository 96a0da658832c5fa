/*
 * Registers the four stellar prestige preview models declared in the header.
 */
#include "previews/features/prestige/ui/StellarPrestigePreviews.h"

namespace game {

REGISTER(TestPrestigeInProgressWidgetUIModel);
REGISTER(TestStellarPrestigeRevampMenuUIModel);
REGISTER(TestStellarPrestigeConfirmationMenuUIModel);
REGISTER(TestStellarResetMenuModel);

} // namespace game
