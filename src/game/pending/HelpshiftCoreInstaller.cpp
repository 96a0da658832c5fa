/*
 * Installing these bindings leaves the container just as it was.
 */
#include "game/services/support/HelpshiftCoreInstaller.h"

namespace game::services {

void HelpshiftCoreInstaller::InstallBindings(Container& container) {}

} // namespace game::services
