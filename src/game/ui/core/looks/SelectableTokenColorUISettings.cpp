/*
 * Declares the colours kept for a token and finds them by its exact id. If two entries share an id
 * the first counts, and an unknown id gives an empty reference.
 */
#include "game/ui/core/looks/SelectableTokenColorUISettings.h"

namespace game::ui {

DESCRIBE(SelectableTokenColorSettings) {
    FIELDS(tokenId, labelColor, progressBarBackgroundColor, progressBarStripesColor);
}

DESCRIBE(SelectableTokenColorUISettings) {
    FIELDS(selectableTokenColors);
}

Ref<SelectableTokenColorSettings>
SelectableTokenColorUISettings::GetSelectableTokenColorSettings(const std::string& tokenId) const {
    return selectableTokenColors.FindOrDefault([&](const auto& entry) { return entry->tokenId == tokenId; });
}

} // namespace game::ui
