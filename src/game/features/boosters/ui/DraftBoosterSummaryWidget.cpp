#include "game/features/boosters/ui/DraftBoosterSummaryWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"

namespace game {

DESCRIBE(DraftBoosterSummaryWidget) {
    FIELDS(_valueLabel, _remainingTimeLabel);
}

void DraftBoosterSummaryWidget::SetMultiplier(float multiplier) {
    _valueLabel->SetText(Format(MULTIPLIER_TEMPLATE, multiplier));
}

void DraftBoosterSummaryWidget::RefreshInternal() {
    SetMultiplier(_model->multiplier);
    if (_model->IsActive()) {
        _remainingTimeLabel->SetText("+" + ToShortReadableTime(_model->remainingTime, 2));
    } else {
        _listener->OnBoosterEnd();
    }
}

} // namespace game
