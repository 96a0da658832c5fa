/*
 * Declares the widget of one slot, the listener that hears its buttons and the pool that shows a
 * list of slots. The widget's looks are chosen by the state of its model, and the listener gets
 * slot ids, not widgets.
 */
#pragma once

#include "game/features/legendary_rides/ui/LegendaryAssignWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class ParticleSystem;
} // namespace engine

namespace game {

class ILegendaryAssignSlotWidgetEventsListener : public virtual Object {
public:
    // Reported by the look for SWAP; the one for ASSIGNED reports a removal instead.
    virtual void OnLegendarySwapSlotButtonClicked(const std::string& slotId) = 0;
    virtual void OnLegendaryRemoveFromSlotButtonClicked(const std::string& slotId) = 0;
};

/// One slot: taken, free, locked, or offered for a swap.
class LegendaryAssignSlotWidget
    : public WidgetWithListenedStates<ILegendaryAssignSlotWidgetUIModel, ILegendaryAssignSlotWidgetEventsListener> {
public:
    static void Describe(Type<LegendaryAssignSlotWidget>& type);

    // Separate from refreshing, so redrawing a slot does not replay the effect by itself.
    void PlayAssignedFX();

private:
    Ref<ParticleSystem> _assignedFX;
};

class LegendaryAssignSlotWidgetPool : public WidgetPool<LegendaryAssignSlotWidget, ILegendaryAssignSlotWidgetUIModel,
                                                        ILegendaryAssignSlotWidgetEventsListener> {};

} // namespace game
