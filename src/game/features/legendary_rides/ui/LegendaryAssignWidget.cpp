/*
 * Shows one pooled widget for each slot model, and finds a slot's widget by id to play its effect.
 */
#include "game/features/legendary_rides/ui/LegendaryAssignWidget.h"

namespace game {

DESCRIBE(LegendaryAssignWidget) {
    PARTS(_legendaryAssignSlotWidgetPool);
}

void LegendaryAssignWidget::SetSlotListener(const Ref<ILegendaryAssignSlotWidgetEventsListener>& listener) {
    _legendaryAssignSlotWidgetPool->SetListener(listener);
}

void LegendaryAssignWidget::PlayAssignedFX(const std::string& slotId) {
    const auto isThatSlot = [&](const auto& slot) { return slot->Model()->SlotId() == slotId; };
    // Looks only among the pool's widgets, so an id that none of them shows plays nothing.
    if (const auto slot = _legendaryAssignSlotWidgetPool->Widgets().FindOrDefault(isThatSlot)) {
        slot->PlayAssignedFX();
    }
}

void LegendaryAssignWidget::RefreshInternal() {
    // Asks the model for a new list each time, so slots that changed state are picked up.
    _legendaryAssignSlotWidgetPool->ShowWidgets(_model->Slots());
}

} // namespace game
