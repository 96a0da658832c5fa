/*
 * Links the drop buttons to payment and ball control. A click asks the use cases to take a
 * payment; on success a ball is dropped at the button's point, and on refusal the answer depends
 * on whether balls are still active. The counter's model is made here too.
 */
#include "game/features/minigames/pachinko/ui/PachinkoUIService.h"

#include "engine/ui/RectTransform.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/balls/ControlSystem.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PachinkoPointsWidgetModel) {
    INJECT(_pachinkoUseCases);
}

int PachinkoPointsWidgetModel::Points() const {
    return _pachinkoUseCases->GetCurrentPoints();
}

DESCRIBE(PachinkoUIService) {
    INJECT(_controlSystem, _pachinkoUseCases, _parkUISystem, _container, _pachinkoUISystem);
}

void PachinkoUIService::MoveBallAndDrop(const RectTransform& dropPoint) {
    // Copied by value, so the callback does not depend on `dropPoint` still existing or staying
    // put when it runs.
    const Vec3 position = dropPoint.GetNode().Position();
    _pachinkoUseCases->TryPayment({this, [this, position] { _controlSystem->DropBall(position); }},
                                  {this, &PachinkoUIService::OnDropRefused});
}

Ref<IPachinkoPointsWidgetModel> PachinkoUIService::CreatePachinkoPointsWidgetModel() const {
    return _container->Create<PachinkoPointsWidgetModel>();
}

void PachinkoUIService::OnDropRefused() {
    // With balls still active only the buttons are switched off; the play-again menu is for a
    // refusal when none are left.
    if (_controlSystem->HasActiveBalls()) {
        _pachinkoUISystem->GetPachinkoMainMenu().DisableBallDropButtons();
    } else if (const auto pachinko = _pachinkoUseCases->GetPachinkoMinigameController()) {
        // Without a controller there is no id to show the menu for, and the refusal passes
        // quietly.
        _parkUISystem->ShowMinigamePlayAgainMenu(pachinko->Id());
    }
}

} // namespace game
