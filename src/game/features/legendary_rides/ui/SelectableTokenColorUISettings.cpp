/*
 * Keeps one set of colours per token and finds a set by comparing ids in array order, so an
 * earlier entry hides a later one with the same id.
 */
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"

namespace game {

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

} // namespace game
