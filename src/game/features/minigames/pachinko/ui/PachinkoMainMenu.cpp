/*
 * Ties the cabinet's controls to the game: the drop buttons follow pause and resume, and the
 * points counter is given a new model before a showing and redrawn on request. The menu listens
 * for pauses from initialisation to disposal, whether or not it is shown.
 */
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/ui/BallDropPositionsWidget.h"
#include "game/features/minigames/pachinko/ui/PachinkoPointsWidget.h"
#include "game/features/minigames/pachinko/ui/PachinkoUIService.h"

namespace game {

DESCRIBE(PachinkoMainMenu) {
    INJECT(_pachinkoUseCases, _pachinkoUIService);
    PARTS(ballDropPositionsWidget, roundPointsWidget);
}

void PachinkoMainMenu::Refresh() {
    roundPointsWidget->Refresh();
}

void PachinkoMainMenu::RefreshRoundPointsAndPlayParticles() {
    // The number is updated before the burst, so the effect accompanies the new points.
    roundPointsWidget->Refresh();
    roundPointsWidget->PlayParticles();
}

void PachinkoMainMenu::DisableBallDropButtons() {
    ballDropPositionsWidget->DisableBallDropButtons();
}

void PachinkoMainMenu::OnPachinkoPaused() {
    DisableBallDropButtons();
}

void PachinkoMainMenu::OnPachinkoResumed() {
    ballDropPositionsWidget->EnableBallDropButtons();
}

void PachinkoMainMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _pachinkoUseCases->AddPauseListener(*this);
}

void PachinkoMainMenu::DisposeInternal() {
    // Undoes the set-up in reverse order: the listener goes before the base class tears the menu
    // down, so no pause event meets a half-disposed menu.
    _pachinkoUseCases->RemovePauseListener(*this);
    MarketMenu::DisposeInternal();
}

void PachinkoMainMenu::PreShow() {
    MarketMenu::PreShow();
    // The model has to be in place before Refresh, because the widget reads its points through it.
    roundPointsWidget->SetData(_pachinkoUIService->CreatePachinkoPointsWidgetModel());
    Refresh();
}

Sequence PachinkoMainMenu::ShowInternal() {
    // The node is switched on before the base builds its sequence, so it is active while that
    // plays.
    GetNode().SetActive(true);
    return MarketMenu::ShowInternal();
}

Sequence PachinkoMainMenu::HideInternal() {
    // Deactivation is queued behind the base's own sequence, so the node stays on until the hide
    // has played out.
    return MarketMenu::HideInternal().AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

} // namespace game
