/*
 * Formats the two amounts and wraps the first in a colour tag.
 */
#include "game/ui/utils/AmountLabelWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(AmountLabelWidget) {
    FIELDS(_label, _notFullColor, _fullColor);
}

void AmountLabelWidget::SetAmount(double current, double total) {
    // Compares the raw numbers, as two different amounts can shorten to the same text.
    SetAmount(NumberUtils::ToReadableValue(current), NumberUtils::ToReadableValue(total), current >= total);
}

void AmountLabelWidget::SetAmount(const std::string& current, const std::string& total, bool isFull) {
    const Color color = isFull ? _fullColor : _notFullColor;
    // `.6` keeps at most six characters of the hex, so RRGGBBAA would lose its alpha.
    _label->SetText(fmt::format("<color=#{:.6}>{}</color>/{}", color.ToHex(), current, total));
}

} // namespace game
