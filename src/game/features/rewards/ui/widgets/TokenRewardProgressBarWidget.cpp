/*
 * Recolours the fill and the labels of a bar as its value reaches or leaves the maximum, and swaps
 * the progress for a label at the top level.
 */
#include "game/features/rewards/ui/widgets/TokenRewardProgressBarWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(TokenRewardProgressBarWidget) {
    FIELDS(_progress, _maxLabel, _progressLabels, _fill, _notFulllLabelColor, _notFullBarColor, _fullBarColor,
           _fullLabelColor);
}

void TokenRewardProgressBarWidget::SetAsMax(bool isAtMaxLevel) {
    _progress->SetActive(!isAtMaxLevel);
    _maxLabel->SetActive(isAtMaxLevel);
}

void TokenRewardProgressBarWidget::SubscribeToEventsInternal() {
    Listen(_progressSlider->onValueChanged, {this, &TokenRewardProgressBarWidget::OnValueChanged});
    // Paints the starting value, since the listener hears only later changes.
    OnValueChanged(_progressSlider->Value());
}

void TokenRewardProgressBarWidget::OnValueChanged(float value) {
    // With a maximum of 20, a value of 20 counts as full and 19.5 does not.
    const bool isFull = value >= _progressSlider->MaxValue();
    _fill->SetColor(isFull ? _fullBarColor : _notFullBarColor);
    for (const Ref<Label>& label : _progressLabels) {
        label->SetColor(isFull ? _fullLabelColor : _notFulllLabelColor);
    }
}

} // namespace game
