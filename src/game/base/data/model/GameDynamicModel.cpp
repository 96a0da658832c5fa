/*
 * Maps a server reply onto the user's records. The plain tables are listed as fields, while four
 * entries go through reader methods because their JSON does not match a member directly or needs
 * its own handling. The main player's data ends up in the table of characters; the social data and
 * the inbox are replaced as whole objects.
 */
#include "game/base/data/model/GameDynamicModel.h"

#include "game/base/buildings/rules/BuildingDynamicModel.h"
#include "game/base/data/characters/CharacterDynamicModel.h"
#include "game/base/data/chests/ChestDynamicModel.h"
#include "game/base/data/inbox/InBoxModel.h"
#include "game/base/data/items/InventoryDynamicModel.h"
#include "game/base/data/items/ItemDynamicModel.h"
#include "game/base/data/players/PlayerDynamicModel.h"
#include "game/base/data/progress/ProgressDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/data/quests/QuestDynamicModel.h"
#include "game/base/data/quests/QuestGroupDynamicModel.h"
#include "game/base/data/sales/IncrementalSaleDynamicModel.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/server/FriendModel.h"

namespace game {

DESCRIBE(GameDynamicModel) {
    FIELDS(main_player_id, players, characters, items, buildings, inventories, progress, quests, questGroups,
           statistics, sales, incrementalSales, playerChests, freeChests, gameVariables);
    // The null stands where a writer would, so these four entries are only read.
    type.Property("main_player", nullptr, &GameDynamicModel::ReadMainPlayer);
    type.Property("inbox", nullptr, &GameDynamicModel::ReadInbox);
    type.Property("friends", nullptr, &GameDynamicModel::ReadFriends);
    type.Property("suggested_friends", nullptr, &GameDynamicModel::ReadSuggestedFriends);
}

Ref<InBoxModel> GameDynamicModel::GetInbox() const {
    return inbox;
}

void GameDynamicModel::ReadMainPlayer(const Json& json) {
    if (!json.IsNull()) {
        // Fills the record already kept under that id, adding one if there is none.
        // `main_player_id` must hold the right id by now, since it chooses the record. A null
        // entry changes nothing.
        Populate(json, characters.GetOrAdd(main_player_id));
    }
}

void GameDynamicModel::ReadInbox(const Json& json) {
    inbox = FromJson<Ref<InBoxModel>>(json);
}

void GameDynamicModel::ReadFriends(const Json& json) {
    friends = FromJson<Ref<FriendModel>>(json);
}

void GameDynamicModel::ReadSuggestedFriends(const Json& json) {
    suggested_friends = FromJson<Ref<SuggestedFriendsModel>>(json);
}

} // namespace game
