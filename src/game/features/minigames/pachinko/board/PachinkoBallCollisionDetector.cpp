/*
 * Filters physics contacts down to those of a ball with the wanted kind of contact, then passes
 * them to the handlers that a subclass overrides. The flag isTargetInside is updated before the
 * enter and exit handlers run, so they see the new value.
 */
#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

#include "game/features/minigames/pachinko/balls/BallController.h"

namespace game {

DESCRIBE(PachinkoBallCollisionDetector) {
    FIELDS(detectionType);
}

void PachinkoBallCollisionDetector::OnContactEnter(const Contact2D& contact) {
    if (Detects(contact)) {
        isTargetInside = true;
        HandleEnterInternal(contact);
    }
}

void PachinkoBallCollisionDetector::OnContactStay(const Contact2D& contact) {
    if (!Detects(contact)) {
        return;
    }
    // A stay can arrive while the flag is off; the enter handler then runs first, so a stay is
    // never handled without an enter.
    if (!isTargetInside) {
        OnContactEnter(contact);
    }
    HandleStayInternal(contact);
}

void PachinkoBallCollisionDetector::OnContactExit(const Contact2D& contact) {
    if (Detects(contact)) {
        isTargetInside = false;
        HandleExitInternal(contact);
    }
}

bool PachinkoBallCollisionDetector::Detects(const Contact2D& contact) const {
    // Names the setting that rules this contact out. A solid contact is refused under TRIGGERS, a
    // trigger contact under COLLISIONS, and ALL matches neither.
    const eDetectionType excluded = contact.isTrigger ? eDetectionType::COLLISIONS : eDetectionType::TRIGGERS;
    return detectionType != excluded && contact.other.GetNode().Tag() == BallController::Tag;
}

} // namespace game
