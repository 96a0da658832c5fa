#pragma once

#include "engine/render/Geometry.h"

namespace engine {

/// One sun and the light of the sky. The defaults are a warm afternoon, in which level ground shows its own colour.
struct Lighting {
    /// The light that falls on a surface, as a factor for its colour. The mesh shader does the same sum.
    Vec3 On(Vec3 normal) const {
        float facing = std::clamp(glm::dot(normal, toSun) * SunWrap, 0.0f, 1.0f);
        return glm::mix(horizon, sky, normal.y) + sun * facing;
    }

    /// Lets the sun reach its full strength before it stands square to a surface, which keeps toys bright.
    static constexpr float SunWrap = 1.25f;

    Vec3 toSun = glm::normalize(Vec3(0.36f, 0.80f, -0.52f));
    Vec3 sun{0.29f, 0.25f, 0.14f};
    Vec3 sky{0.72f, 0.75f, 0.84f};     ///< Ambient light from straight above.
    Vec3 horizon{0.73f, 0.73f, 0.82f}; ///< Ambient light from the side.
};

} // namespace engine
