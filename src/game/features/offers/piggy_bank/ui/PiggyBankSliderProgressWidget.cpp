/*
 * Shows an amount on a bar and as plain digits, until Dispose empties both.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankSliderProgressWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(PiggyBankSliderProgressWidget) {
    FIELDS(_slider, _progressAmount);
}

void PiggyBankSliderProgressWidget::Initialize(int currentValue, int maxValue) {
    // The maximum comes first, so that the value is not measured against the previous range.
    _slider->SetMaxValue(static_cast<float>(maxValue));
    _slider->SetValue(static_cast<float>(currentValue));
    _progressAmount->SetText(std::to_string(currentValue));
}

void PiggyBankSliderProgressWidget::Dispose() {
    _slider->SetMaxValue(1);
    _slider->SetValue(0);
    _progressAmount->SetText("");
}

} // namespace game
