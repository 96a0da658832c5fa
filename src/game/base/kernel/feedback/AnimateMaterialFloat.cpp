/*
 * Works the value out afresh from the elapsed time on each update, and finishes once the duration
 * is reached.
 */
#include "game/base/kernel/feedback/AnimateMaterialFloat.h"

namespace game {

DESCRIBE(AnimateMaterialFloat) {
    FIELDS(material, property, startValue, targetValue, duration);
}

void AnimateMaterialFloat::OnUpdate() {
    _timeElapsed += Time::DeltaTime();
    const bool isOver = _timeElapsed >= duration.Value();
    // The last step uses exactly 1 however far the frame overshot, and a duration of 0 is over at
    // once without being divided by.
    const float progress = isOver ? 1 : _timeElapsed / duration.Value();
    material->SetFloat(property.Value(), Lerp(startValue.Value(), targetValue.Value(), progress));
    if (isOver) {
        Finish();
    }
}

} // namespace game
