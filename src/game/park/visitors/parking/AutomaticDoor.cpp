/*
 * Opens on demand and closes itself by the clock. Open restarts the wait even when already open:
 * with 2 seconds, entries at 0 and 1.5 keep it open until 3.5.
 */
#include "game/park/visitors/parking/AutomaticDoor.h"

#include "engine/animation/Animator.h"

namespace game {

DESCRIBE(AutomaticDoor) {
    FIELDS(openDuration, animator);
}

void AutomaticDoor::Open() {
    _isOpen = true;
    lastOpenTime = Time::SinceStart();
    animator->SetBool("IsOpen", true);
}

void AutomaticDoor::Close() {
    _isOpen = false;
    animator->SetBool("IsOpen", false);
}

void AutomaticDoor::OnUpdate() {
    if (_isOpen && Time::SinceStart() >= lastOpenTime + openDuration) {
        Close();
    }
}

} // namespace game
