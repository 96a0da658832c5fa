/*
 * Runs the pirates' panel: it fades in on initialisation and out before unloading, gives the
 * withdraw widget its model, and opens the withdraw popup when that widget reports a click. The
 * panel registers itself as the widget's listener while initialising, so that has to happen before
 * the first click.
 */
#include "game/features/minigames/pirates/ui/PiratesUI.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/features/minigames/pirates/ui/PiratesUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(PiratesUI) {
    INJECT(_uiService, _uiSystem);
    FIELDS(_fadeGroup);
    PARTS(_withdrawWidget);
}

void PiratesUI::SetData() {
    _withdrawWidget->SetData(_uiService->GetWithdrawModel());
    SubscribeToEvents();
}

void PiratesUI::Refresh() {
    _withdrawWidget->Refresh();
}

void PiratesUI::RefreshWithdrawButton() {
    _withdrawWidget->RefreshWithdrawButton();
}

void PiratesUI::PreUnload() {
    FadeTo(0);
}

void PiratesUI::OnWithdrawButtonClicked() {
    _uiSystem->Popups->ShowPiratesWithdrawPopup();
}

WithdrawWidget& PiratesUI::GetWithdrawWidget() const {
    return *_withdrawWidget;
}

Node& PiratesUI::RiskPointsObject() const {
    return _withdrawWidget->RiskPointsTarget();
}

Node& PiratesUI::SafePointsObject() const {
    return _withdrawWidget->SafePointsTarget();
}

void PiratesUI::InitializeInternal() {
    _withdrawWidget->SetListener(this);
    FadeTo(1);
}

void PiratesUI::FadeTo(float alpha) {
    // Two fades on one group would compete for its alpha, as when unloading begins within 0.2
    // seconds of the fade-in, so the earlier one is stopped first.
    Tweens::Kill(*_fadeGroup);
    Tweens::Fade(*_fadeGroup, alpha, FadeSeconds);
}

} // namespace game
