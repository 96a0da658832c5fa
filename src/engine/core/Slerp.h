#pragma once

#include "engine/core/Math.h"

namespace engine {

/// Turns one vector into another along a great circle, while its length changes evenly. Opposite vectors turn about
/// an axis that is as upright as it can be.
Vec3 Slerp(Vec3 from, Vec3 to, float amount);

} // namespace engine
