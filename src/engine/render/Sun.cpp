#include "engine/render/Sun.h"

#include "engine/render/ActiveList.h"

namespace engine {

DESCRIBE(Sun) {
    FIELD_AS(_toSun, "toSun");
    FIELD_AS(_sun, "sun");
    FIELD_AS(_sky, "sky");
    FIELD_AS(_horizon, "horizon");
}

Lighting Sun::CurrentLighting() {
    std::vector<Sun*> suns = ActiveList<Sun>::All();
    if (suns.empty()) {
        return {};
    }
    const Sun& newest = *suns.back();
    return {DirectionOr(newest._toSun, Vec3(0, 1, 0)), newest._sun, newest._sky, newest._horizon};
}

void Sun::OnCreate() {
    ActiveList<Sun>::Add(*this);
}

} // namespace engine
