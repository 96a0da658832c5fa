/*
 * Describes the colour library field that the installer binds.
 */
#include "game/base/data/settings/DIColorLibraryInstaller.h"

namespace game {

DESCRIBE(DIColorLibraryInstaller) {
    FIELDS(colorLibrary);
}

} // namespace game
