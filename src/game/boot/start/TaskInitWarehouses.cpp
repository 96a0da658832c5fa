/*
 * Turns the user's records into live objects, kind by kind, in one synchronous pass. For most
 * kinds a record from the dynamic model is paired with its template from the static model, the
 * object is built through the container or a factory, and it is registered under the record's id.
 * References are resolved at the end of each kind, before the next kind begins. The sales system
 * refreshes its own warehouses last, and only then does the task complete.
 */
#include "game/boot/start/TaskInitWarehouses.h"

#include "game/base/buildings/Building.h"
#include "game/base/data/arenas/Arena.h"
#include "game/base/data/characters/CharacterFactory.h"
#include "game/base/data/chests/ChestModel.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/players/Player.h"
#include "game/base/data/sales/IncrementalSale.h"
#include "game/features/offers/sales/SalesSystem.h"

namespace game {

DESCRIBE(TaskInitWarehouses) {
    INJECT(_dynamicModel, _staticModel, _buildings, _items, _inventories, _characters, _players, _arenas,
           _incrementalSales, _chests, _salesSystem, _characterFactory, _container);
}

void TaskInitWarehouses::DoStart() {
    // Each kind refers only to those before it.
    FillBuildings();
    // Keep the order of these calls when adding a kind: a new one belongs after everything it
    // refers to and before everything that refers to it.
    FillItems();
    FillInventories();
    FillCharacters();
    FillPlayers();
    FillArenas();
    FillIncrementalSales();
    FillChests();
    _salesSystem->RefreshWarehouses();
    Complete();
}

// The pattern for the kinds that follow: empty the warehouse, register what has a template, then
// resolve. Clearing first means that a second run after another login does not keep buildings of
// the earlier one.
void TaskInitWarehouses::FillBuildings() {
    _buildings->Clear();
    for (const std::string& id : _dynamicModel->Buildings()) {
        const Ref<BuildingDynamicModel> data = _dynamicModel->GetBuilding(id);
        // The template is looked up by the record's templateId, while the object is registered
        // under the record's own id, so several buildings can share one template.
        if (const Ref<BuildingStaticModel> staticModel = _staticModel->GetBuilding(data->templateId)) {
            _buildings->Register(id, _container->Create<Building>(staticModel, data));
        }
    }
    // Resolving waits until the loop is over, because a reference may point to a record that comes
    // later in the list.
    _buildings->ResolvePending();
}

void TaskInitWarehouses::FillItems() {
    _items->Clear();
    for (const std::string& id : _dynamicModel->Items()) {
        const Ref<ItemDynamicModel> data = _dynamicModel->GetItem(id);
        if (const Ref<ItemStaticModel> staticModel = _staticModel->GetItem(data->templateId)) {
            _items->Register(id, _container->Create<Item>(staticModel, data));
        }
    }
    _items->ResolvePending();
}

void TaskInitWarehouses::FillInventories() {
    _inventories->Clear();
    for (const std::string& id : _dynamicModel->Inventories()) {
        const Ref<InventoryDynamicModel> data = _dynamicModel->GetInventory(id);
        if (const Ref<InventoryStaticModel> staticModel = _staticModel->GetInventory(data->templateId)) {
            _inventories->Register(id, _container->Create<Inventory>(staticModel, data));
        }
    }
    _inventories->ResolvePending();
}

void TaskInitWarehouses::FillCharacters() {
    _characters->Clear();
    for (const std::string& id : _dynamicModel->Characters()) {
        AddCharacter(_dynamicModel->GetCharacter(id));
    }
    // The main character is fetched separately and may also be in the list above. If its id is
    // "c7" and "c7" was registered in the loop, AddCharacter finds it and returns; if it was not
    // listed, it is added here.
    AddCharacter(_dynamicModel->GetMainCharacter());
    _characters->ResolvePending();
}

void TaskInitWarehouses::AddCharacter(const Ref<CharacterDynamicModel>& data) {
    // Ignores a null record and an id that is already registered, so the first object for an id
    // stays.
    if (!data || _characters->Find(data->id)) {
        return;
    }
    if (const Ref<CharacterStaticModel> staticModel = _staticModel->GetCharacter(data->templateId)) {
        _characters->Register(data->id, _characterFactory->Create(staticModel, data));
    }
}

void TaskInitWarehouses::FillPlayers() {
    _players->Clear();
    for (const std::string& id : _dynamicModel->Players()) {
        // Players have no template, so no record is left out here.
        _players->Register(id, _container->Create<Player>(_dynamicModel->GetPlayer(id)));
    }
    _players->ResolvePending();
}

void TaskInitWarehouses::FillArenas() {
    _arenas->Clear();
    for (const std::string& id : _staticModel->Arenas()) {
        // Arenas come from the static data alone, without a user record, and are created directly
        // instead of through the container.
        _arenas->Register(id, New<Arena>(_staticModel->GetArena(id)));
    }
    _arenas->ResolveAllReferences();
}

void TaskInitWarehouses::FillIncrementalSales() {
    for (const std::string& id : _dynamicModel->IncrementalSales()) {
        // The sale is created empty and gets its record before it is registered, so the warehouse
        // receives it already tied to its data.
        const auto sale = _container->Create<IncrementalSale>();
        sale->AssociateWith(_dynamicModel->GetIncrementalSale(id));
        _incrementalSales->Register(id, sale);
    }
    _incrementalSales->ResolvePending();
}

void TaskInitWarehouses::FillChests() {
    for (const std::string& id : _dynamicModel->PlayerChests()) {
        AddChest(_dynamicModel->GetPlayerChest(id));
    }
    // Both kinds of chest go into the same warehouse, so their ids share one key space. References
    // are resolved once, after both loops.
    for (const std::string& id : _dynamicModel->FreeChests()) {
        AddChest(_dynamicModel->GetFreeChest(id));
    }
    _chests->ResolvePending();
}

// Expects a record that is not null, unlike AddCharacter. Init runs before Register, so a chest
// enters the warehouse with its record and template set.
void TaskInitWarehouses::AddChest(const Ref<ChestDynamicModel>& data) {
    if (const Ref<ChestStaticModel> staticModel = _staticModel->GetChest(data->templateId)) {
        const auto chest = _container->Create<ChestModel>();
        chest->Init(data, staticModel);
        _chests->Register(data->id, chest);
    }
}

} // namespace game
