/*
 * Shows the popup at once but keeps its picture invisible for a moment, so a short wait passes
 * unseen. PreShow clears the alpha and each tick works it out again from the visible time.
 */
#include "game/ui/popups/WaitingServerResponsePopup.h"

#include "engine/ui/CanvasGroup.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

constexpr float UnseenSeconds = 0.6f;
constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(WaitingServerResponsePopup) {
    FIELDS(_picture);
}

void WaitingServerResponsePopup::PreShow() {
    PopupMenu::PreShow();
    _picture->SetAlpha(0);
}

/// Without the sound of a popup.
void WaitingServerResponsePopup::PreHide() {
    MarketMenu::PreHide();
}

void WaitingServerResponsePopup::TickInternal(float deltaTime) {
    PopupMenu::TickInternal(deltaTime);
    // Stays 0 up to 0.6 seconds, is 0.5 at 0.7 and reaches 1 at 0.8.
    _picture->SetAlpha(Clamp01((VisibleElapsedTime() - UnseenSeconds) / FadeSeconds));
}

Sequence PopupsSystem::ShowWaitingServerResponsePopup() {
    return ShowPopup(_uiSystem->GetMenu<WaitingServerResponsePopup>());
}

} // namespace game
