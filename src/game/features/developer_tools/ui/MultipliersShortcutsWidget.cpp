/*
 * Writes the current island's multipliers and then the cost rebalance into one label, on
 * initialization, at a press of the button and before HacksMenu shows.
 */
#include "game/features/developer_tools/ui/MultipliersShortcutsWidget.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/developer_tools/shortcuts/MultipliersShortcuts.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(MultipliersShortcutsWidget) {
    INJECT(_costRebalanceService, _marketSystem);
    FIELDS(_refreshButton, _logLabel);
}

void MultipliersShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_refreshButton->onClick, {this, &MultipliersShortcutsWidget::RefreshLog});
}

// The text is built from nothing each time and replaces the old one. Multipliers that change later
// appear only after another call.
void MultipliersShortcutsWidget::RefreshLog() {
    std::string lines;
    for (const auto& [name, multiplier] : GetSingleMultipliers(*_marketSystem->CurrentIslandModel())) {
        lines += fmt::format("{} <color=#FF0000>{}</color>\n", name, multiplier);
    }
    _logLabel->SetText(lines + "\n" + _costRebalanceService->PrintCostRebalance());
}

} // namespace game
