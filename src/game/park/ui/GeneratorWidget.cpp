/*
 * Formats each figure as it is handed over and keeps only the label's text, so a figure stands
 * until its setter is called again.
 */
#include "game/park/ui/GeneratorWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(GeneratorWidget) {
    FIELDS(_textLevel, _textPrice, _textProduction);
}

void GeneratorWidget::SetLevel(int level) {
    // Level 7 reads "LVL: 7".
    _textLevel->SetText(fmt::format("LVL: {}", level));
}

void GeneratorWidget::SetPrice(double price) {
    _textPrice->SetText(Format("{0:C}", price));
}

void GeneratorWidget::SetProduction(double production) {
    _textProduction->SetText(Format("{0:C}/s", production));
}

} // namespace game
