/*
 * Shows two inventories, looked up by template in the dynamic model, each in its own widget, once
 * the menu is initialized and at each later enabling, and hides both when it is disabled.
 */
#include "game/base/samples/inventory/InventoryMenu.h"

#include "game/base/data/items/Inventory.h"
#include "game/base/data/items/InventoryDynamicModel.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/samples/inventory/InventoryWidget.h"

namespace game::basic {

DESCRIBE(InventoryMenu) {
    FIELDS(equipmentWidget, inventoryWidget);
    INJECT(_inventoryWarehouse, _dynamicModel);
}

void InventoryMenu::InitializeInternal() {
    _isSetUp = true;
    ShowInventories();
}

void InventoryMenu::OnEnable() {
    // Enabling can come before initialization, which then shows the inventories itself.
    if (_isSetUp) {
        ShowInventories();
    }
}

void InventoryMenu::OnDisable() {
    inventoryWidget->Disable();
    equipmentWidget->Disable();
}

void InventoryMenu::ShowInventories() {
    const auto show = [this](const std::string& templateId, InventoryWidget& widget) {
        const Ref<InventoryDynamicModel> record = _dynamicModel->GetInventoryByTemplateId(templateId);
        // Without a record, or without its inventory, the widget is left as it was.
        if (const Ref<Inventory> inventory = record ? _inventoryWarehouse->Find(record->id) : nullptr) {
            widget.Enable(inventory);
        }
    };
    show("PLAYERBASE", *inventoryWidget);
    show("EQUIPMENT", *equipmentWidget);
}

} // namespace game::basic
