#pragma once

#include "game/Game.h"

namespace game {

/// The values from `Min` to `Max`, both included.
template <class T>
struct Range {
    /// Negative for a value below the range, 0 inside it and 1 above it.
    int CompareTo(const T& value) const {
        if (value < Min) {
            return -1;
        }
        return Min < value && Max < value ? 1 : 0;
    }
    bool ContainsValue(const T& value) const { return CompareTo(value) == 0; }

    T Min{};
    T Max{};
};

namespace RangeUtils {

/// Each pair of values becomes a range. Throws for an odd number of them.
template <class T>
List<Range<T>> GenerateRanges(const List<T>& values) {
    List<Range<T>> ranges;
    for (int index = 0; index < values.Count(); index += 2) {
        ranges.Add({values[index], values[index + 1]});
    }
    return ranges;
}

} // namespace RangeUtils
} // namespace game
