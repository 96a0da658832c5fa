#pragma once

// The calls that make and improve items and characters.

#include "engine/scene/Scene.h"
#include "game/base/server/CallBase.h"

namespace game {

/// A base for the calls about one item. Their replies name the user "model".
class CallItemBase : public CallBase {
public:
    static void Describe(Type<CallItemBase>& type);

    void SetTime(int time) { AddParameter("Time", std::to_string(time)); }

    std::string message;

protected:
    explicit CallItemBase(std::string command)
        : CallBase(std::move(command), Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}
};

/// Makes an item from materials.
class CallCraftItem : public CallItemBase {
public:
    CallCraftItem() : CallItemBase("Item/Craft") {}

    void SetDynamicItemId(const std::string& dynamicItemId) { AddParameter("dynamic_id", dynamicItemId); }
    void SetStaticItemId(const std::string& staticItemId) { AddParameter("item", staticItemId); }
    void SetQuantity(int quantity) { AddParameter("quantity", quantity); }
    void SetTargetInventory(const std::string& targetInventory) { AddParameter("craft_inventory", targetInventory); }
};

/// Raises an item's level with materials.
class CallImproveItem : public CallItemBase {
public:
    CallImproveItem() : CallItemBase("/ItemService/ImproveItem") {}

    void SetDynamicItemId(const std::string& dynamicItemId) { AddParameter("Id", dynamicItemId); }
};

/// Turns a character into its evolved form.
class CallCharacterEvolve : public CallBase {
public:
    static void Describe(Type<CallCharacterEvolve>& type);
    CallCharacterEvolve() : CallBase("/CharacterService/EvolveCharacter", Session::WhenMade, FillsDynamicData) {}

    void SetTime(int time) { AddParameter("time", std::to_string(time)); }
    void SetId(const std::string& characterId) { AddParameter("id", characterId); }

    std::string message;
    std::string id;
};

/// Binds the item calls.
class DIItemServiceInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

/// Binds the character call.
class DICharacterServiceInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
