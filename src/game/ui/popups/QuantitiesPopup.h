#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Explains the units of very large amounts.
class QuantitiesPopup : public PopupMenu {
public:
    static bool HasBeenShownBefore();
    static void MarkAsShown();
};

} // namespace game
