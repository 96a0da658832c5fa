#pragma once

#include "engine/render/Geometry.h"

namespace engine {

/// One sun and the ambient light of the shade. The defaults are a warm afternoon, in which level ground shows its own
/// colour.
struct Lighting {
    /// How a colour looks on a surface. The mesh shader does the same sum.
    Vec3 Shine(Vec3 paint, Vec3 normal) const {
        Vec3 hue = paint / std::max({paint.r, paint.g, paint.b, 0.01f});
        Vec3 shaded = paint * glm::mix(horizon, sky, normal.y) * glm::mix(Vec3(1), hue, ShadeRichness);
        return glm::mix(shaded, paint * sun, Clamp01(glm::dot(normal, toSun) * SunWrap));
    }

    /// Lets the sun reach its full strength before it stands square to a surface, which keeps toys bright.
    static constexpr float SunWrap = 1.35f;

    /// Deepens a colour in the shade, where it would otherwise turn grey.
    static constexpr float ShadeRichness = 0.45f;

    Vec3 toSun = glm::normalize(Vec3(0.30f, 0.80f, -0.55f));
    Vec3 sun{1.02f, 1.01f, 0.98f};     ///< All the light on a sunlit surface.
    Vec3 sky{0.78f, 0.79f, 0.93f};     ///< The light in the shade, from straight above.
    Vec3 horizon{0.83f, 0.81f, 0.93f}; ///< The light in the shade, from the side.
};

} // namespace engine
