/*
 * Picks the sun that lights the world and applies the run's ambient tint to the light in its
 * shade.
 */
#include "engine/render/Sun.h"

#include "engine/core/Engine.h"
#include "engine/render/ActiveList.h"

namespace engine {

namespace {

struct Ambient {
    Vec3 tint{1};
};

} // namespace

DESCRIBE(Sun) {
    FIELD_AS(_order, "order");
    FIELD_AS(_toSun, "toSun");
    FIELD_AS(_sun, "sun");
    FIELD_AS(_sky, "sky");
    FIELD_AS(_horizon, "horizon");
}

Lighting Sun::CurrentLighting() {
    std::vector<Sun*> suns = ActiveList<Sun>::All();
    Lighting lighting;
    if (!suns.empty()) {
        // `max_element` returns the first of equals, so walking backwards picks the last added.
        const Sun& sun = **std::ranges::max_element(suns.rbegin(), suns.rend(), {}, &Sun::_order);
        lighting = {DirectionOr(sun._toSun, Vec3(0, 1, 0)), sun._sun, sun._sky, sun._horizon};
    }
    // Direct sunlight stays untinted.
    lighting.sky *= PerRun<Ambient>().tint;
    lighting.horizon *= PerRun<Ambient>().tint;
    return lighting;
}

void Sun::SetAmbientLight(Color color) {
    // A grey of 0.85 gives a tint of 1, and 0.425 gives 0.5.
    PerRun<Ambient>().tint = Vec3(color.r, color.g, color.b) / NeutralAmbient;
}

void Sun::OnCreate() {
    ActiveList<Sun>::Add(*this);
}

} // namespace engine
