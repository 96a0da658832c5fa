/*
 * Keeps the user's records in memory, one table per kind and keyed by id, and offers the same
 * small set of operations on each: list the ids, look up, store, remove, count and write as JSON.
 * The tables are independent, so a change to one never reaches into another. Lookups mostly answer
 * an empty reference for an unknown id, which callers must test. The main player's character is
 * special: a record for it exists from construction, it is found through `main_player_id`, and the
 * list of character ids leaves out the reserved key.
 */
#include "game/base/data/model/IGameDynamicModel.h"

#include "game/base/buildings/rules/BuildingDynamicModel.h"
#include "game/base/data/characters/CharacterDynamicModel.h"
#include "game/base/data/chests/ChestDynamicModel.h"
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

namespace game {

// Gives the main player a character record before any data has been read. `Characters` hides this
// entry, but the count and the JSON include it.
IGameDynamicModel::IGameDynamicModel() {
    characters.Set(MainPlayerKey, New<CharacterDynamicModel>());
}

// Defined here, where the included headers make the record types complete.
IGameDynamicModel::~IGameDynamicModel() = default;

// The default serves twice: it is the answer when no variable has that name, and it is passed on
// to the variable's own conversion. With no variable "limit", `GetVariableLong("limit", 5)` gives
// 5. The four getters that follow work the same way for their types.
int64_t IGameDynamicModel::GetVariableLong(const std::string& name, int64_t defaultValue) const {
    const Ref<GameVariableModel> variable = gameVariables.GetOr(name);
    return variable ? variable->GetAsLong(defaultValue) : defaultValue;
}

std::string IGameDynamicModel::GetVariableString(const std::string& name, const std::string& defaultValue) const {
    const Ref<GameVariableModel> variable = gameVariables.GetOr(name);
    return variable ? variable->GetAsString(defaultValue) : defaultValue;
}

DateTime IGameDynamicModel::GetVariableDateTime(const std::string& name, DateTime defaultValue) const {
    const Ref<GameVariableModel> variable = gameVariables.GetOr(name);
    return variable ? variable->GetAsDateTime(defaultValue) : defaultValue;
}

double IGameDynamicModel::GetVariableDouble(const std::string& name, double defaultValue) const {
    const Ref<GameVariableModel> variable = gameVariables.GetOr(name);
    return variable ? variable->GetAsDouble(defaultValue) : defaultValue;
}

Ref<Sprite> IGameDynamicModel::GetVariableSprite(const std::string& name, const Ref<Sprite>& defaultValue) const {
    const Ref<GameVariableModel> variable = gameVariables.GetOr(name);
    return variable ? variable->GetAsSprite(defaultValue) : defaultValue;
}

// Walks the whole table, comparing case-sensitively from the first letter: "sale_" finds "sale_a"
// but not "big_sale_a". An empty prefix matches every variable, and no match gives an empty list.
List<Ref<GameVariableModel>> IGameDynamicModel::GetVariablesStartingWith(const std::string& prefix) const {
    List<Ref<GameVariableModel>> found;
    for (const auto& [name, variable] : gameVariables) {
        if (name.starts_with(prefix)) {
            found.Add(variable);
        }
    }
    return found;
}

List<std::string> IGameDynamicModel::Players() const {
    return players.Keys();
}

List<std::string> IGameDynamicModel::Characters() const {
    List<std::string> ids = characters.Keys();
    // Takes the reserved key out of the list of ids only; the record stays in the table and can
    // still be fetched with `GetCharacter`.
    ids.Remove(MainPlayerKey);
    return ids;
}

List<std::string> IGameDynamicModel::Items() const {
    return items.Keys();
}

List<std::string> IGameDynamicModel::Buildings() const {
    return buildings.Keys();
}

List<std::string> IGameDynamicModel::Inventories() const {
    return inventories.Keys();
}

List<std::string> IGameDynamicModel::Progress() const {
    return progress.Keys();
}

List<std::string> IGameDynamicModel::Quests() const {
    return quests.Keys();
}

List<std::string> IGameDynamicModel::QuestsGroups() const {
    return questGroups.Keys();
}

List<std::string> IGameDynamicModel::Statistics() const {
    return statistics.Keys();
}

List<std::string> IGameDynamicModel::Sales() const {
    return sales.Keys();
}

List<std::string> IGameDynamicModel::IncrementalSales() const {
    return incrementalSales.Keys();
}

List<std::string> IGameDynamicModel::PlayerChests() const {
    return playerChests.Keys();
}

List<std::string> IGameDynamicModel::FreeChests() const {
    return freeChests.Keys();
}

// Uses `At` where the getters below use `GetOr`, so do not rely on an empty answer for an unknown
// id as with those.
Ref<PlayerDynamicModel> IGameDynamicModel::GetPlayer(const std::string& id) const {
    return players.At(id);
}

// Empty for an unknown id, as are the getters below that look up a single id.
Ref<CharacterDynamicModel> IGameDynamicModel::GetCharacter(const std::string& id) const {
    return characters.GetOr(id);
}

Ref<ItemDynamicModel> IGameDynamicModel::GetItem(const std::string& id) const {
    return items.GetOr(id);
}

Ref<BuildingDynamicModel> IGameDynamicModel::GetBuilding(const std::string& id) const {
    return buildings.GetOr(id);
}

Ref<InventoryDynamicModel> IGameDynamicModel::GetInventory(const std::string& id) const {
    return inventories.GetOr(id);
}

// The progress table is keyed by template id, so this is a direct lookup, unlike the search that
// `GetInventoryByTemplateId` needs.
Ref<ProgressDynamicModel> IGameDynamicModel::GetProgressByTemplateId(const std::string& id) const {
    return progress.GetOr(id);
}

Ref<QuestDynamicModel> IGameDynamicModel::GetQuest(const std::string& id) const {
    return quests.GetOr(id);
}

Ref<QuestGroupDynamicModel> IGameDynamicModel::GetQuestGroup(const std::string& id) const {
    return questGroups.GetOr(id);
}

Ref<StatisticsDynamicModel> IGameDynamicModel::GetStatistic(const std::string& id) const {
    return statistics.GetOr(id);
}

Ref<SaleDynamicModel> IGameDynamicModel::GetSale(const std::string& id) const {
    return sales.GetOr(id);
}

Ref<IncrementalSaleDynamicModel> IGameDynamicModel::GetIncrementalSale(const std::string& id) const {
    return incrementalSales.GetOr(id);
}

// Player chests and free chests share a record type but not a table: an id stored in one is not
// found through the other.
Ref<ChestDynamicModel> IGameDynamicModel::GetPlayerChest(const std::string& id) const {
    return playerChests.GetOr(id);
}

Ref<ChestDynamicModel> IGameDynamicModel::GetFreeChest(const std::string& id) const {
    return freeChests.GetOr(id);
}

// Depends on the current `main_player_id`, so the answer changes with that id, and is empty while
// no character is stored under it.
Ref<CharacterDynamicModel> IGameDynamicModel::GetMainCharacter() const {
    return GetCharacter(main_player_id);
}

// Inventories are keyed by their own id, so a template is found by searching the records. The
// first match in the table's order wins if several share the template, and none gives an empty
// reference. The cost grows with the number of inventories.
Ref<InventoryDynamicModel> IGameDynamicModel::GetInventoryByTemplateId(const std::string& templateId) const {
    return inventories.Values().FindOrDefault(
        [&](const auto& inventory) { return inventory->templateId == templateId; });
}

// The records themselves, where `Buildings` gives only their ids.
List<Ref<BuildingDynamicModel>> IGameDynamicModel::GetBuildingsArray() const {
    return buildings.Values();
}

// -1 means that there is no record, which keeps it apart from a record at level 0. A caller that
// compares levels must expect it: an unknown template is below level 0.
int IGameDynamicModel::GetProgressLevel(const std::string& templateId) const {
    const Ref<ProgressDynamicModel> record = GetProgressByTemplateId(templateId);
    return record ? record->currentLevel : -1;
}

// The id given is the key, and nothing compares it with what the record says of itself; the caller
// must keep the two in accord. This holds for all the setters below.
void IGameDynamicModel::SetPlayer(const std::string& id, const Ref<PlayerDynamicModel>& record) {
    players.Set(id, record);
}

// An entry stored under `MainPlayerKey` takes the place of the one from the constructor and stays
// hidden from `Characters`.
void IGameDynamicModel::SetCharacter(const std::string& id, const Ref<CharacterDynamicModel>& record) {
    characters.Set(id, record);
}

void IGameDynamicModel::SetItem(const std::string& id, const Ref<ItemDynamicModel>& record) {
    items.Set(id, record);
}

void IGameDynamicModel::SetBuilding(const std::string& id, const Ref<BuildingDynamicModel>& record) {
    buildings.Set(id, record);
}

// The record must not be empty, because `GetInventoryByTemplateId` reads the template of every
// entry it passes.
void IGameDynamicModel::SetInventory(const std::string& id, const Ref<InventoryDynamicModel>& record) {
    inventories.Set(id, record);
}

// The id must be the template id, since `GetProgressByTemplateId` and `GetProgressLevel` look it
// up by that.
void IGameDynamicModel::SetProgress(const std::string& id, const Ref<ProgressDynamicModel>& record) {
    progress.Set(id, record);
}

void IGameDynamicModel::SetQuest(const std::string& id, const Ref<QuestDynamicModel>& record) {
    quests.Set(id, record);
}

void IGameDynamicModel::SetQuestsGroup(const std::string& id, const Ref<QuestGroupDynamicModel>& record) {
    questGroups.Set(id, record);
}

void IGameDynamicModel::SetStatistic(const std::string& id, const Ref<StatisticsDynamicModel>& record) {
    statistics.Set(id, record);
}

void IGameDynamicModel::SetSale(const std::string& id, const Ref<SaleDynamicModel>& record) {
    sales.Set(id, record);
}

void IGameDynamicModel::SetIncrementalSale(const std::string& id, const Ref<IncrementalSaleDynamicModel>& record) {
    incrementalSales.Set(id, record);
}

void IGameDynamicModel::SetPlayerChest(const std::string& id, const Ref<ChestDynamicModel>& record) {
    playerChests.Set(id, record);
}

void IGameDynamicModel::SetFreeChest(const std::string& id, const Ref<ChestDynamicModel>& record) {
    freeChests.Set(id, record);
}

// Removes the entry from this one table. Records elsewhere that mention the id are left as they
// are, here and in the removals below, so the caller must deal with those itself.
void IGameDynamicModel::RemovePlayer(const std::string& id) {
    players.Remove(id);
}

// Removing the id held in `main_player_id` leaves `GetMainCharacter` empty until a record is
// stored under it again.
void IGameDynamicModel::RemoveCharacter(const std::string& id) {
    characters.Remove(id);
}

void IGameDynamicModel::RemoveItem(const std::string& id) {
    items.Remove(id);
}

void IGameDynamicModel::RemoveBuilding(const std::string& id) {
    buildings.Remove(id);
}

// The items that lay in the inventory keep their records in `items`.
void IGameDynamicModel::RemoveInventory(const std::string& id) {
    inventories.Remove(id);
}

// From then on `GetProgressLevel` answers -1 for that template.
void IGameDynamicModel::RemoveProgress(const std::string& id) {
    progress.Remove(id);
}

void IGameDynamicModel::RemoveQuest(const std::string& id) {
    quests.Remove(id);
}

void IGameDynamicModel::RemoveQuestsGroup(const std::string& id) {
    questGroups.Remove(id);
}

void IGameDynamicModel::RemoveStatistic(const std::string& id) {
    statistics.Remove(id);
}

void IGameDynamicModel::RemoveSale(const std::string& id) {
    sales.Remove(id);
}

void IGameDynamicModel::RemoveIncrementalSale(const std::string& id) {
    incrementalSales.Remove(id);
}

void IGameDynamicModel::RemovePlayerChest(const std::string& id) {
    playerChests.Remove(id);
}

void IGameDynamicModel::RemoveFreeChest(const std::string& id) {
    freeChests.Remove(id);
}

int IGameDynamicModel::GetPlayerCount() const {
    return players.Count();
}

// Counts the entry under `MainPlayerKey` too, so it can exceed the length of `Characters` by one:
// a new model counts 1 character and lists none.
int IGameDynamicModel::GetCharacterCount() const {
    return characters.Count();
}

int IGameDynamicModel::GetItemCount() const {
    return items.Count();
}

int IGameDynamicModel::GetBuildingCount() const {
    return buildings.Count();
}

int IGameDynamicModel::GetInventoryCount() const {
    return inventories.Count();
}

int IGameDynamicModel::GetProgressCount() const {
    return progress.Count();
}

int IGameDynamicModel::GetQuestsCount() const {
    return quests.Count();
}

int IGameDynamicModel::GetQuestsGroupsCount() const {
    return questGroups.Count();
}

int IGameDynamicModel::GetStatisticsCount() const {
    return statistics.Count();
}

int IGameDynamicModel::GetSalesCount() const {
    return sales.Count();
}

int IGameDynamicModel::GetIncrementalSalesCount() const {
    return incrementalSales.Count();
}

int IGameDynamicModel::GetPlayerChestsCount() const {
    return playerChests.Count();
}

int IGameDynamicModel::GetFreeChestsCount() const {
    return freeChests.Count();
}

// Writes the whole table anew on each call, as do the methods below, so the text is a snapshot
// that later changes do not reach.
std::string IGameDynamicModel::GetSerializedPlayerData() const {
    return WriteJson(players).ToString();
}

// Nothing is filtered out here, so the entry under `MainPlayerKey` is written along with the
// others.
std::string IGameDynamicModel::GetSerializedCharacterData() const {
    return WriteJson(characters).ToString();
}

std::string IGameDynamicModel::GetSerializedItemsData() const {
    return WriteJson(items).ToString();
}

std::string IGameDynamicModel::GetSerializedBuildingsData() const {
    return WriteJson(buildings).ToString();
}

std::string IGameDynamicModel::GetSerializedInventoryData() const {
    return WriteJson(inventories).ToString();
}

std::string IGameDynamicModel::GetSerializedProgressData() const {
    return WriteJson(progress).ToString();
}

std::string IGameDynamicModel::GetSerializedQuestsData() const {
    return WriteJson(quests).ToString();
}

std::string IGameDynamicModel::GetSerializedQuestsGroupsData() const {
    return WriteJson(questGroups).ToString();
}

std::string IGameDynamicModel::GetSerializedStatisticsData() const {
    return WriteJson(statistics).ToString();
}

std::string IGameDynamicModel::GetSerializedSalesData() const {
    return WriteJson(sales).ToString();
}

std::string IGameDynamicModel::GetSerializedIncrementalSalesData() const {
    return WriteJson(incrementalSales).ToString();
}

std::string IGameDynamicModel::GetSerializedPlayerChestData() const {
    return WriteJson(playerChests).ToString();
}

std::string IGameDynamicModel::GetSerializedFreeChestData() const {
    return WriteJson(freeChests).ToString();
}

// Empties the tables of records but leaves `gameVariables` and `main_player_id`, so the variable
// getters go on answering as before. A new table of records must be added here as well, or its
// entries outlive the call.
void IGameDynamicModel::Clear() {
    players.Clear();
    // This also drops the record that the constructor made, and none is put in its place:
    // `GetMainCharacter` is empty until one is stored or read again.
    characters.Clear();
    items.Clear();
    buildings.Clear();
    inventories.Clear();
    progress.Clear();
    quests.Clear();
    questGroups.Clear();
    statistics.Clear();
    sales.Clear();
    incrementalSales.Clear();
    playerChests.Clear();
    freeChests.Clear();
}

} // namespace game
