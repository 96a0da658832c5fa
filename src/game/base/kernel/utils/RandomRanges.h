#pragma once

#include "game/Game.h"
#include "game/base/kernel/collections/Range.h"

// These join the kernel's picks by chance, so that there is one `RandomUtils`.
namespace game::RandomUtils {

/// Both ends are included.
inline float GetRandom(const Range<float>& range) {
    return Random::Range(range.Min, range.Max);
}

/// The upper end is excluded.
inline int GetRandom(const Range<int>& range) {
    return Random::Range(range.Min, range.Max);
}

} // namespace game::RandomUtils
