/*
 * Changes the number of copies held and passes the change on to the applicator and the event
 * emitter.
 */
#include "game/features/managers_event/perks/PerkBaseController.h"

#include "game/features/managers_event/perks/GalvarPerkContextData.h"
#include "game/features/managers_event/perks/PerksApplicatorService.h"
#include "game/features/managers_event/perks/PerksEventsEmitter.h"

namespace game {

DESCRIBE(PerkBaseController) {
    INJECT(_eventsEmitter, _applicatorService);
}

void PerkBaseController::AddAmount() {
    if (_model->IsAtMaxAmount()) {
        return;
    }
    _model->SetAmount(_model->Amount() + 1);
    // The model already holds the new amount when the applicator and then the listeners are
    // called.
    _applicatorService->Apply(*this);
    _eventsEmitter->OnPerkAmountAdded(*this);
}

void PerkBaseController::Reset() {
    // The amount is 0 before Unapply runs, and no event is emitted for a reset.
    _model->SetAmount(0);
    _applicatorService->Unapply(*this);
}

} // namespace game
