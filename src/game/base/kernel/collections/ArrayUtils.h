#pragma once

#include "game/base/kernel/format/StringExtensions.h"

/// Forgiving access to lists: an index beyond either end gives that end, and an empty list a default value.
namespace game::ArrayUtils {

template <class T>
T SafeGet(const List<T>& list, int index) {
    return list.IsEmpty() ? T() : list[Clamp(index, 0, list.Count() - 1)];
}

template <class Row>
typename Row::value_type SafeGet(const List<Row>& matrix, int row, int column) {
    return matrix.IsEmpty() ? typename Row::value_type() : SafeGet(matrix[Clamp(row, 0, matrix.Count() - 1)], column);
}

/// Levels count from 1.
inline int ConvertLevelToIndex(int level) {
    return level < 0 ? 0 : level - 1;
}

/// Level 0 gives a default value.
template <class T>
T GetByLevel(const List<T>& list, int level) {
    return level == 0 ? T() : SafeGet(list, ConvertLevelToIndex(level));
}

template <class T>
std::string ToString(const List<T>& elements) {
    return ToReadableString(elements, ", ");
}

} // namespace game::ArrayUtils
