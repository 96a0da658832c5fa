/*
 * Turns its node about the z axis on each update.
 */
#include "engine/ui/graphics/Twirl.h"

#include "engine/core/Time.h"

namespace engine {

DESCRIBE(Twirl) {
    FIELD_AS(_degreesPerSecond, "degreesPerSecond");
}

void Twirl::OnUpdate() {
    // The minus makes positive speeds clockwise: 360 over 0.25 seconds gives a step of -90
    // degrees.
    const Quat step = AngleAxis(-_degreesPerSecond * Time::UnscaledDeltaTime(), {0, 0, 1});
    // Normalizing keeps rounding errors from building up over many frames.
    GetNode().SetLocalRotation(glm::normalize(GetNode().LocalRotation() * step));
}

} // namespace engine
