#pragma once

#include "game/features/legendary_rides/ui/LegendaryAssignSlotWidget.h"

namespace game {

/// Whoever holds the strip. The slots report to a listener of their own.
class ILegendaryAssignWidgetEventsListener : public virtual Object {};

/// The strip of the park's slots for legendary rides.
class LegendaryAssignWidget : public BaseWidgetOf<ILegendaryAssignWidgetUIModel, ILegendaryAssignWidgetEventsListener> {
public:
    static void Describe(Type<LegendaryAssignWidget>& type);

    void SetSlotListener(const Ref<ILegendaryAssignSlotWidgetEventsListener>& listener);
    void PlayAssignedFX(const std::string& slotId);

protected:
    void RefreshInternal() override;

private:
    Ref<LegendaryAssignSlotWidgetPool> _legendaryAssignSlotWidgetPool;
};

} // namespace game
