#pragma once

#include "game/features/inventory/ui/InventorySubmenu.h"

namespace game {

class GalvoraButton;
class IShopUIService;

/// Leaves for the shop's boosters, once the shop has some.
class InventorySubmenu_Rework : public InventorySubmenu {
public:
    static void Describe(Type<InventorySubmenu_Rework>& type);

    void RefreshWidgetsVisuals() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnShopButtonClicked();

    Inject<IShopUIService> _shopUIService;
    Ref<GalvoraButton> _shopButton;
};

} // namespace game
