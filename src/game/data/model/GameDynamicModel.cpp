/*
 * Takes the game's changing state in from JSON. Plain fields are filled by name, while four
 * properties go through reader methods. The main player's data is merged into the characters,
 * whereas the inbox, the friends and the suggested friends are each assigned anew.
 */
#include "game/data/model/GameDynamicModel.h"

#include "game/buildings/rules/BuildingDynamicModel.h"
#include "game/data/characters/CharacterDynamicModel.h"
#include "game/data/chests/ChestDynamicModel.h"
#include "game/data/inbox/InBoxModel.h"
#include "game/data/items/InventoryDynamicModel.h"
#include "game/data/items/ItemDynamicModel.h"
#include "game/data/players/PlayerDynamicModel.h"
#include "game/data/progress/ProgressDynamicModel.h"
#include "game/data/progress/StatisticsDynamicModel.h"
#include "game/data/quests/QuestDynamicModel.h"
#include "game/data/quests/QuestGroupDynamicModel.h"
#include "game/data/sales/IncrementalSaleDynamicModel.h"
#include "game/data/sales/SaleDynamicModel.h"
#include "game/data/variables/GameVariableModel.h"
#include "game/server/FriendModel.h"

namespace game::data {

DESCRIBE(GameDynamicModel) {
    FIELDS(main_player_id, players, characters, items, buildings, inventories, progress, quests, questGroups,
           statistics, sales, incrementalSales, playerChests, freeChests, gameVariables);
    type.Property("main_player", nullptr, &GameDynamicModel::ReadMainPlayer);
    type.Property("inbox", nullptr, &GameDynamicModel::ReadInbox);
    type.Property("friends", nullptr, &GameDynamicModel::ReadFriends);
    type.Property("suggested_friends", nullptr, &GameDynamicModel::ReadSuggestedFriends);
}

Ref<InBoxModel> GameDynamicModel::GetInbox() const {
    return inbox;
}

// Fills the character stored under `main_player_id`, adding one if there is none, so the main
// player is found among `characters` like the others. The id has to be set before this runs, as
// it's the key under which the data lands.
void GameDynamicModel::ReadMainPlayer(const Json& json) {
    // A null leaves the characters as they are.
    if (!json.IsNull()) {
        Populate(json, characters.GetOrAdd(main_player_id));
    }
}

// Assigns a freshly read reference; nothing of the former inbox is merged in.
void GameDynamicModel::ReadInbox(const Json& json) {
    inbox = FromJson<Ref<InBoxModel>>(json);
}

void GameDynamicModel::ReadFriends(const Json& json) {
    friends = FromJson<Ref<FriendModel>>(json);
}

void GameDynamicModel::ReadSuggestedFriends(const Json& json) {
    suggested_friends = FromJson<Ref<SuggestedFriendsModel>>(json);
}

} // namespace game::data
