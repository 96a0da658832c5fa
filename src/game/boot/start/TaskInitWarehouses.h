#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class Arena;
class Building;
class Character;
class CharacterDynamicModel;
class ChestDynamicModel;
class ChestModel;
class ICharacterFactory;
class IGameDynamicModel;
class IIncrementalSale;
class Inventory;
class ISalesSystem;
class Item;
class Player;
template <class T>
class IWarehouse;

/// After the login, builds the objects over the user's records and puts them into their warehouses.
/// A record whose template the static data lacks is left out.
class TaskInitWarehouses : public Task {
public:
    static void Describe(Type<TaskInitWarehouses>& type);

protected:
    void DoStart() override;

private:
    void FillBuildings();
    void FillItems();
    void FillInventories();
    void FillCharacters();
    void FillPlayers();
    void FillArenas();
    void FillIncrementalSales();
    void FillChests();
    void AddCharacter(const Ref<CharacterDynamicModel>& data);
    void AddChest(const Ref<ChestDynamicModel>& data);

    Inject<IGameDynamicModel> _dynamicModel;
    Inject<IGameStaticModel> _staticModel;
    Inject<IWarehouse<Building>> _buildings;
    Inject<IWarehouse<Item>> _items;
    Inject<IWarehouse<Inventory>> _inventories;
    Inject<IWarehouse<Character>> _characters;
    Inject<IWarehouse<Player>> _players;
    Inject<IWarehouse<Arena>> _arenas;
    Inject<IWarehouse<IIncrementalSale>> _incrementalSales;
    Inject<IWarehouse<ChestModel>> _chests;
    Inject<ISalesSystem> _salesSystem;
    Inject<ICharacterFactory> _characterFactory;
    Inject<Container> _container;
};

} // namespace game
