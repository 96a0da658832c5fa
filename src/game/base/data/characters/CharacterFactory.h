#pragma once

#include "game/base/data/characters/Character.h"

namespace game {

class IGameStaticModel;

/// Makes characters from their records.
class ICharacterFactory : public virtual Object {
public:
    virtual Ref<Character> Create(const Ref<CharacterStaticModel>& staticModel,
                                  const Ref<CharacterDynamicModel>& data) = 0;
};

/// Gives each character the game's curves, and those of its inventories that are in the warehouse.
class CharacterFactory : public ICharacterFactory {
public:
    static void Describe(Type<CharacterFactory>& type);

    Ref<Character> Create(const Ref<CharacterStaticModel>& staticModel,
                          const Ref<CharacterDynamicModel>& data) override;

private:
    Inject<IGameStaticModel> _staticModel;
    Inject<IWarehouse<Inventory>> _inventoryWarehouse;
};

/// Binds the maker of characters.
struct DICharacterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
