/*
 * Passes value and interactability through to a slider, and plays the optional effect on a rise.
 */
#include "game/ui/utils/MarketSlider.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/ui/controls/Slider.h"

namespace game {

DESCRIBE(MarketSlider) {
    FIELDS(_slider);
    OPTIONAL_FIELDS(_onValueChangedFx);
}

float MarketSlider::Value() const {
    return _slider->Value();
}

void MarketSlider::SetValue(float value) {
    // Must come before the slider is set, while Value() is still the old one. Going from 5 to 7
    // plays the effect; 7 to 7 or a fall doesn't.
    if (value > Value()) {
        OnValueChanged(value);
    }
    _slider->SetValue(value);
}

bool MarketSlider::Interactable() const {
    return _slider->IsInteractable();
}

void MarketSlider::SetInteractable(bool isInteractable) {
    _slider->SetIsInteractable(isInteractable);
}

void MarketSlider::OnValueChanged(float value) {
    if (_onValueChangedFx) {
        _onValueChangedFx->Play();
    }
}

DESCRIBE(StatDynamicVisuals) {
    FIELDS(MinMaxValues, color);
}

} // namespace game
