/*
 * Shows a wait as a filled icon, a time label and a background colour, all chosen by whether at
 * least a second is left.
 */
#include "game/ui/widgets/clocks/ProgressCooldownWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"

namespace game {

DESCRIBE(ProgressCooldownWidget) {
    FIELDS(_cooldownLabel, _background, _progressIcon, _readyColor, _cooldownColor);
}

void ProgressCooldownWidget::SetRemainingSeconds(int remainingSeconds, int maxTime) {
    if (!GetNode().IsActiveInHierarchy()) {
        return;
    }
    const bool isReady = remainingSeconds < 1;
    // With 15 of 60 seconds left the fill is 1 - 0.25 = 0.75. The ready case skips the division,
    // so maxTime may be 0 there.
    _progressIcon->SetFillAmount(isReady ? 1 : 1 - static_cast<float>(remainingSeconds) / static_cast<float>(maxTime));
    _cooldownLabel->SetText(isReady ? Localization::Get("UI_READY") : ToShortReadableTime(remainingSeconds));
    _background->SetColor(isReady ? _readyColor : _cooldownColor);
}

} // namespace game
