#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IInventoryGridWidgetEventsListener : public virtual Object {
public:
    /// An income booster has been used. The host has the grid rebuilt.
    virtual void OnBoosterUse() = 0;
};

/// The grid of the items that the player holds, each with a button that uses it.
class IInventorySubmenu : public BaseWidget {
public:
    virtual void SetListener(IInventoryGridWidgetEventsListener& listener) = 0;

    void Refresh() { RefreshWidgetsVisuals(); }
    /// Lists the items anew.
    virtual void RefreshWidgetsVisuals() = 0;
    virtual bool HaveWidgets() const = 0;
    /// The player has seen what is new.
    virtual void ResetRecentlyAdquiredState() = 0;
};

} // namespace game
