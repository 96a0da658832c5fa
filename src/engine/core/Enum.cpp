/*
 * Translates between the values and names of an enumeration, which are paired by their position in
 * two lists.
 */
#include "engine/core/Enum.h"

#include "engine/core/Text.h"

namespace engine {

void EnumInfo::SetNames(const char* names) {
    _names = SplitWords(names, ",");
}

std::string EnumInfo::NameOf(int value) const {
    const int index = _values.IndexOf(value);
    return index >= 0 ? _names[index] : std::to_string(value);
}

std::optional<int> EnumInfo::Parse(std::string_view text, Case match) const {
    int index = _names.IndexOf(text);
    // The exact match goes first, so that names differing in case alone stay distinct.
    if (index < 0 && match == Case::Blind) {
        index = _names.FindIndex([&](const std::string& name) { return EqualsIgnoreCase(name, text); });
    }
    return index >= 0 ? _values[index] : ParseInt(text);
}

} // namespace engine
