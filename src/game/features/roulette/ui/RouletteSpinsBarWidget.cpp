/*
 * Draws the spins as a slider cut into sections by divider lines, which are kept and reused when
 * the maximum changes.
 */
#include "game/features/roulette/ui/RouletteSpinsBarWidget.h"

#include "engine/ui/controls/Slider.h"

namespace game {

DESCRIBE(RouletteSpinsBarWidget) {
    FIELDS(_slider, _lineTemplate, _linesLayout);
}

// Sections need one divider fewer than there are spins: 5 spins take 4 lines, and a later maximum
// of 3 hides 2 of them without destroying them.
void RouletteSpinsBarWidget::SetMaxSpins(int max) {
    _maxSpins = max;
    while (_lines.Count() < max - 1) {
        _lines.Add(Instantiate(_lineTemplate, _linesLayout));
    }
    for (int index = 0; index < _lines.Count(); ++index) {
        _lines[index]->SetActive(index < max - 1);
    }
}

void RouletteSpinsBarWidget::SetSpins(int amount) {
    // SetMaxSpins has to come first; 2 of 5 spins then set the slider to 0.4.
    _slider->SetValue(static_cast<float>(amount) / static_cast<float>(_maxSpins));
}

} // namespace game
