/*
 * Builds a character from its template and its record, turning the record's inventory ids into
 * inventory objects on the way.
 */
#include "game/base/data/characters/CharacterFactory.h"

#include "game/base/data/items/Inventory.h"
#include "game/base/data/model/IGameStaticModel.h"

namespace game {

DESCRIBE(CharacterFactory) {
    INJECT(_staticModel, _inventoryWarehouse);
}

Ref<Character> CharacterFactory::Create(const Ref<CharacterStaticModel>& staticModel,
                                        const Ref<CharacterDynamicModel>& data) {
    Map<std::string, Ref<Inventory>> inventories;
    for (const std::string& id : data->inventories) {
        // An id that the warehouse does not hold is skipped, so a character can have fewer
        // inventories than its record lists.
        if (const Ref<Inventory> inventory = _inventoryWarehouse->Find(id)) {
            inventories.Set(inventory->TemplateId(), inventory);
        }
    }
    return New<Character>(staticModel, data, _staticModel->GetLeveling(), inventories);
}

void DICharacterInstaller::InstallBindings(Container& container) {
    container.Bind<ICharacterFactory>().To<CharacterFactory>().Eager();
}

} // namespace game
