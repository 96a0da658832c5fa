#include "game/features/quests/ui/GoButton.h"

#include "engine/core/Time.h"
#include "engine/ui/events/DoubleTapGuard.h"

namespace game {

REGISTER(GoButton);

bool GoButton::CanBePressed() const {
    return GalvoraButton::CanBePressed() && Time::RealSinceStart() >= _restsUntil;
}

void GoButton::OnEnable() {
    _restsUntil = Time::RealSinceStart() + DoubleTapGuard::SecondsToSee;
}

} // namespace game
