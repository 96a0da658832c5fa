/*
 * Swaps the close button for a progress image that fills over DURATION seconds, then brings the
 * button back. StartClock resets and arms the clock, Tick does nothing until then, and SetStarted
 * gives the button and the progress content opposite states.
 */
#include "game/ui/widgets/clocks/CloseClockWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(CloseClockWidget) {
    FIELDS(_closeButton, _progress, _progressContent);
}

void CloseClockWidget::StartClock() {
    if (!GetNode().IsActiveSelf()) {
        return;
    }
    _elapsedTime = 0;
    _progress->SetFillAmount(0);
    SetStarted(true);
}

void CloseClockWidget::Tick(float deltaTime) {
    if (!GetNode().IsActiveSelf() || !_started) {
        return;
    }
    _elapsedTime += deltaTime;
    _progress->SetFillAmount(_elapsedTime / DURATION);
    if (_elapsedTime >= DURATION) {
        EndClock();
    }
}

void CloseClockWidget::SetStarted(bool started) {
    _started = started;
    _closeButton->GetNode().SetActive(!started);
    _progressContent->SetActive(started);
}

} // namespace game
