/*
 * Finds a key's colour by an exact, case-sensitive match, and takes a negative index to mean that
 * no node has it.
 */
#include "game/base/kernel/utils/ColorLibrary.h"

namespace game {

DESCRIBE(ColorLibraryNode) {
    FIELDS(key, color);
}

DESCRIBE(ColorLibrary) {
    FIELDS(defaultColor, colors);
}

Color ColorLibrary::GetAssociatedColor(const std::string& key) const {
    const int index = colors.FindIndex([&key](const ColorLibraryNode& node) { return node.key == key; });
    return index >= 0 ? colors[index].color : defaultColor;
}

} // namespace game
