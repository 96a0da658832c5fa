/*
 * Fans the outcomes of spins and ticket generation out to the menu's listener, with a tutorial
 * event for a won spin and a log entry for a failed one.
 */
#include "game/features/gachapon/GachaponEventsEmitter.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/gachapon/ui/GachaponUIEventsListener.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/TutorialsController.h"

namespace game {

DESCRIBE(GachaponEventsEmitter) {
    INJECT(_tutorialSystem, _uiListener);
}

void GachaponEventsEmitter::OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) {
    // Without a controller only the tutorial event is dropped; the menu still gets its prizes.
    if (const Ref<TutorialsController> tutorials = _tutorialSystem->Controller()) {
        tutorials->SendEventToController("GACHAPON/SPIN_SUCCEED");
    }
    _uiListener->OnSpinSucceed(prizes);
}

void GachaponEventsEmitter::OnSpinFailed(int errorCode) {
    // The code goes no further than this log: the listener learns only that the spin failed.
    Debug::LogErrorFormat("Spin failed error {0}", errorCode);
    _uiListener->OnSpinFailed();
}

void GachaponEventsEmitter::OnTicketsGenerated(int ticketsGenerated) {
    _uiListener->OnTicketsGenerated(ticketsGenerated);
}

} // namespace game
