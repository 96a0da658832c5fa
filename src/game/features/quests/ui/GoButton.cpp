/*
 * Holds back presses for DoubleTapGuard::SecondsToSee after the button is enabled, but only if the
 * pointer was then inside its rectangle.
 */
#include "game/features/quests/ui/GoButton.h"

#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/DoubleTapGuard.h"

namespace game {

REGISTER(GoButton);

bool GoButton::CanBePressed() const {
    const bool rests =
        Time::RealSinceStart() < _restsUntil && UISpace::Contains(*GetComponent<RectTransform>(), _lastTap);
    return GalvoraButton::CanBePressed() && !rests;
}

// The position is taken once, so moving the pointer later does not end the rest.
void GoButton::OnEnable() {
    _restsUntil = Time::RealSinceStart() + DoubleTapGuard::SecondsToSee;
    _lastTap = Input::PointerPosition();
}

} // namespace game
