/*
 * Awards points to the ball that makes contact and shows their number on a label.
 */
#include "game/features/minigames/pachinko/board/PachinkoPointsOnHit.h"

#include "engine/core/locale/Format.h"
#include "engine/render/text/WorldLabel.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"

namespace game {

DESCRIBE(PachinkoPointsOnHit) {
    INJECT(_uiSystem);
    FIELDS(pointsLabel, points);
}

void PachinkoPointsOnHit::OnCreate() {
    pointsLabel->SetText(Format("+{0}", points));
}

void PachinkoPointsOnHit::HandleEnterInternal(const Contact2D& contact) {
    // A collider without a ball controller earns nothing, but the menu is refreshed all the same,
    // after the points have gone in.
    if (const Ref<IBallController> ball = contact.other.GetComponent<IBallController>()) {
        ball->AddPoints(points);
    }
    _uiSystem->GetPachinkoMainMenu().RefreshRoundPointsAndPlayParticles();
}

} // namespace game
