/*
 * Registers the installer's colour library with its type description.
 */
#include "game/data/settings/DIColorLibraryInstaller.h"

namespace game::data {

DESCRIBE(DIColorLibraryInstaller) {
    FIELDS(colorLibrary);
}

} // namespace game::data
