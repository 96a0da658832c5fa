/*
 * Drives a token progress bar whose fill and labels change colour together once it is full.
 * Initialize must run before SetValue, as it collects the labels to colour.
 */
#include "game/features/managers/ui/TokensProgressSlider.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(TokensProgressSlider) {
    FIELDS(_slider, _label, _fillImage, _iconImage, _BarColor, _fullBarColor, _labelColor, _fullLabelColor);
}

void TokensProgressSlider::Initialize() {
    // Inactive labels are included so that they have the right colour if they are switched on
    // later.
    _labels = GetNode().GetComponentsInChildren<Label>(Inactive::Include);
}

void TokensProgressSlider::SetData(const std::string& text, float value) {
    SetLabel(text);
    SetValue(value);
}

void TokensProgressSlider::SetValue(float value) {
    // Full from exactly 1 upwards: 0.99 keeps the normal colours, and a surplus such as 1.5 counts
    // as full.
    const bool isFull = value >= 1;
    _slider->SetValue(value);
    _fillImage->SetColor(isFull ? _fullBarColor : _BarColor);
    for (const Ref<Label>& label : _labels) {
        label->SetColor(isFull ? _fullLabelColor : _labelColor);
    }
}

void TokensProgressSlider::SetLabel(const std::string& text) {
    _label->SetText(text);
}

void TokensProgressSlider::SetTokenIcon(const Ref<Sprite>& icon) {
    _iconImage->SetSprite(icon);
}

} // namespace game
