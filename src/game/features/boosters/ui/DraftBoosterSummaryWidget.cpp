/*
 * Fills one row with a multiplier and a countdown, and reports to the listener when the group is
 * no longer active. A refresh reads the model first, so data must be set before it.
 */
#include "game/features/boosters/ui/DraftBoosterSummaryWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"

namespace game {

DESCRIBE(DraftBoosterSummaryWidget) {
    INJECT(_draftBoosterSystem);
    FIELDS(_valueLabel, _remainingTimeLabel);
}

void DraftBoosterSummaryWidget::SetMultiplier(float multiplier) {
    _valueLabel->SetText(Format(MULTIPLIER_TEMPLATE, multiplier));
}

void DraftBoosterSummaryWidget::RefreshInternal() {
    SetMultiplier(_model->multiplier);
    if (_model->IsActive()) {
        _remainingTimeLabel->SetText("+" + ToCountdown(_draftBoosterSystem->SecondsLeftOf(*_model)));
    } else {
        // Sent by each refresh that finds the group inactive, so the listener can hear it more
        // than once for the same group.
        _listener->OnBoosterEnd();
    }
}

} // namespace game
