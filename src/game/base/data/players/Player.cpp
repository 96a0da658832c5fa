/*
 * Turns the character ids in a player's record into references from the character warehouse, and
 * binds the player type.
 */
#include "game/base/data/players/Player.h"

#include "game/base/data/characters/Character.h"

namespace game {

DESCRIBE(PlayerWarehouse) {
    INJECT(CharactersWarehouse);
}

bool PlayerWarehouse::ResolveReferences(Player& player) {
    // Clearing first keeps a repeated call from adding the same characters twice.
    player.OwnedCharacters.Clear();
    for (const std::string& id : player.Data->ownedCharactersId) {
        if (const Ref<Character> character = CharactersWarehouse->Find(id)) {
            player.OwnedCharacters.Add(character);
        }
    }
    // Unknown ids were skipped above, so three ids with two known characters compare 2 with 3, and
    // the player counts as unresolved.
    return player.OwnedCharacters.Count() == player.Data->ownedCharactersId.Count();
}

void DIPlayerInstaller::InstallBindings(Container& container) {
    container.Bind<Player>();
}

} // namespace game
