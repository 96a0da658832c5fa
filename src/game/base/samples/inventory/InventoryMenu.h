#pragma once

#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/menus/BasicMenu.h"

namespace game {
class Inventory;
} // namespace game

namespace game::basic {

class InventoryWidget;

/// A sample of how a game drives the `ItemSystem`: items are dragged within and between two inventories.
class InventoryMenu : public BasicMenu {
public:
    static void Describe(Type<InventoryMenu>& type);

protected:
    void InitializeInternal() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void ShowInventories();

    Ref<InventoryWidget> equipmentWidget;
    Ref<InventoryWidget> inventoryWidget;
    Inject<IWarehouse<Inventory>> _inventoryWarehouse;
    Inject<IGameDynamicModel> _dynamicModel;
    bool _isSetUp = false;
};

} // namespace game::basic
