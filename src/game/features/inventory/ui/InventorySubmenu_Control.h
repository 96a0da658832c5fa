#pragma once

#include "game/features/inventory/ui/InventorySubmenu.h"

namespace game {

/// Opens the shop on top, at the boosters or at the golden gates.
class InventorySubmenu_Control : public InventorySubmenu {
public:
    static void Describe(Type<InventorySubmenu_Control>& type);

    void OnShopButtonClicked();
    void OnGoldenGatesButtonClicked();
};

} // namespace game
