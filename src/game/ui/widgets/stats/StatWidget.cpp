/*
 * Applies a colour and a text to a stat chip, and switches a tick between its two nodes.
 */
#include "game/ui/widgets/stats/StatWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(StatWidget) {
    FIELDS(_background, _icon, _valueLabel);
}

void StatWidget::SetColor(Color color) {
    _background->SetColor(color);
    _icon->SetColor(color);
    _valueLabel->SetColor(color);
}

void StatWidget::SetText(const std::string& text) {
    _valueLabel->SetText(text);
}

DESCRIBE(TickWidget) {
    FIELDS(_active, _inactive);
}

void TickWidget::SetState(bool activated) {
    // The nodes get opposite states, so one of the two is active after each call.
    _active->SetActive(activated);
    _inactive->SetActive(!activated);
}

} // namespace game
