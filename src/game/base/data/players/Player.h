#pragma once

#include "game/base/data/players/PlayerDynamicModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"

namespace game {

class Character;

/// A player, and the characters that their record names.
class Player : public virtual Object {
public:
    Player() = default;
    explicit Player(Ref<PlayerDynamicModel> data) : Data(std::move(data)) {}

    virtual void Init(const Ref<PlayerDynamicModel>& data) { Data = data; }

    Ref<PlayerDynamicModel> Data;
    List<Ref<Character>> OwnedCharacters;
};

/// Gives each player their characters.
class PlayerWarehouse : public DataWarehouse<Player> {
public:
    static void Describe(Type<PlayerWarehouse>& type);

    using DataWarehouse::ResolveReferences;
    bool ResolveReferences(Player& player) override;

private:
    Inject<IWarehouse<Character>> CharactersWarehouse;
};

/// Binds a blank player.
struct DIPlayerInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
