/*
 * Keeps the game's definition tables in memory and gives access to them by id. Single-record
 * lookups share one template, which reports an absent id through a hook that a subclass implements
 * and then still returns an empty result, so callers must test what they get. A type description
 * exposes the tables to generic code by name. The record setters and `Clear` change only memory,
 * while the user id lives in the platform preferences and so outlasts both `Clear` and the model
 * object.
 */
#include "game/base/data/model/IGameStaticModel.h"

#include "game/base/buildings/rules/BuildingStaticModel.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"
#include "game/base/data/arenas/ArenaStaticModel.h"
#include "game/base/data/characters/CharacterStaticModel.h"
#include "game/base/data/characters/LevelingStaticModel.h"
#include "game/base/data/chests/ChestStaticModel.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/items/InventoryStaticModel.h"
#include "game/base/data/items/ItemStaticModel.h"
#include "game/base/data/model/BundleModel.h"
#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/data/quests/QuestGroupStaticModel.h"
#include "game/base/data/quests/QuestStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/store/InGameStaticModel.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// The user's id is stored on devices under this key. Under another key it would not be found, and
// a returning user would look unregistered.
constexpr const char* LocalUserIdKey = "lpid";
// The single key that `GetConfiguration` asks for. A record filed in `config` under another id
// appears in `Configurations()` but is not what that method returns.
constexpr const char* ConfigurationId = "config";

} // namespace

// Lists what generic code can see of this model. A member added to the class but not named here
// stays out of the description.
DESCRIBE(IGameStaticModel) {
    FIELDS(crcList, inApps, inGames, resources, characters, leveling, items, buildings, inventories, config, spins,
           bundles, arenas, questGroups, quests, chests);
    // Registered as a getter and setter because no member holds the id. Assigning it through the
    // description therefore writes to the preferences, not just to this object.
    type.Property("LocalUserId", &IGameStaticModel::LocalUserId, &IGameStaticModel::SetLocalUserId);
    // Named by hand, since the member's own name starts with an underscore that the described name
    // must not have.
    FIELD_AS(_invalidNicks, "InvalidNicks");
}

// Defaulted here and not in the header, which only forward-declares the record types. Destroying
// tables of `Ref`s may need the full definitions that this file includes.
IGameStaticModel::IGameStaticModel() = default;
IGameStaticModel::~IGameStaticModel() = default;

// Reads the preferences on each call and keeps no copy in the model, so there is no cached value
// to refresh after `SetLocalUserId`.
std::string IGameStaticModel::LocalUserId() const {
    return platform::Preferences::GetString(LocalUserIdKey);
}

void IGameStaticModel::SetLocalUserId(const std::string& id) {
    platform::Preferences::SetString(LocalUserIdKey, id);
}

// The refused nicknames and the stored user id are kept as well. Until the tables are filled
// again, lookups in the emptied ones report their ids as missing, while `GetArena` goes on
// answering from the records it had.
void IGameStaticModel::Clear() {
    crcList.Clear();
    inApps.Clear();
    inGames.Clear();
    resources.Clear();
    characters.Clear();
    leveling.Clear();
    items.Clear();
    buildings.Clear();
    inventories.Clear();
    config.Clear();
    spins.Clear();
    bundles.Clear();
    questGroups.Clear();
    quests.Clear();
    chests.Clear();
}

List<std::string> IGameStaticModel::Crcs() const {
    return crcList.Keys();
}

// These lists give the keys of a table, not the ids inside its records. A key taken from here can
// go straight to the matching lookup without being reported, as long as the table has not changed
// in between.
List<std::string> IGameStaticModel::InApps() const {
    return inApps.Keys();
}

List<std::string> IGameStaticModel::InGames() const {
    return inGames.Keys();
}

List<std::string> IGameStaticModel::Resources() const {
    return resources.Keys();
}

List<std::string> IGameStaticModel::Characters() const {
    return characters.Keys();
}

// Leveling has no lookup by single id. Callers search the map from `GetLeveling` themselves, so an
// absent leveling id is not reported.
List<std::string> IGameStaticModel::Levelings() const {
    return leveling.Keys();
}

List<std::string> IGameStaticModel::Items() const {
    return items.Keys();
}

List<std::string> IGameStaticModel::Buildings() const {
    return buildings.Keys();
}

List<std::string> IGameStaticModel::Inventories() const {
    return inventories.Keys();
}

List<std::string> IGameStaticModel::Configurations() const {
    return config.Keys();
}

List<std::string> IGameStaticModel::GachaSpins() const {
    return spins.Keys();
}

List<std::string> IGameStaticModel::Bundles() const {
    return bundles.Keys();
}

List<std::string> IGameStaticModel::Arenas() const {
    return arenas.Keys();
}

List<std::string> IGameStaticModel::QuestGroups() const {
    return questGroups.Keys();
}

List<std::string> IGameStaticModel::Quests() const {
    return quests.Keys();
}

List<std::string> IGameStaticModel::Chests() const {
    return chests.Keys();
}

// `Record` is deduced from the table, so one body serves both the `Ref` tables and the plain
// strings of `crcList`. For example, `GetItem("sword")` on a table without that key sends the
// report ("Item", "sword") and then gives an empty `Ref`. A key that is present but holds an empty
// `Ref` gives the same result with no report, because only the key is tested.
template <class Record>
Record IGameStaticModel::LookUp(const Map<std::string, Record>& table, const char* elementType,
                                const std::string& id) const {
    if (!table.Contains(id)) {
        SendMissingDefinitionError(elementType, id);
    }
    // Also reached after a report if the hook returns normally: reporting does not itself end the
    // lookup.
    return table.GetOr(id);
}

// Here `Record` is `std::string`, so an absent id gives an empty string where the other lookups
// give an empty `Ref`.
std::string IGameStaticModel::GetCrc(const std::string& id) const {
    return LookUp(crcList, "Crc", id);
}

Ref<InAppStaticModel> IGameStaticModel::GetInApp(const std::string& id) const {
    return LookUp(inApps, "InApp", id);
}

Ref<InGameStaticModel> IGameStaticModel::GetInGame(const std::string& id) const {
    return LookUp(inGames, "InGame", id);
}

Ref<ResourceStaticModel> IGameStaticModel::GetResource(const std::string& id) const {
    return LookUp(resources, "Resource", id);
}

Ref<CharacterStaticModel> IGameStaticModel::GetCharacter(const std::string& id) const {
    return LookUp(characters, "Character", id);
}

Ref<ItemStaticModel> IGameStaticModel::GetItem(const std::string& id) const {
    return LookUp(items, "Item", id);
}

Ref<BuildingStaticModel> IGameStaticModel::GetBuilding(const std::string& id) const {
    return LookUp(buildings, "Building", id);
}

Ref<InventoryStaticModel> IGameStaticModel::GetInventory(const std::string& id) const {
    return LookUp(inventories, "Inventory", id);
}

// The label serves only the report and need not match the method or the table: a missing spin is
// reported as "Spin", not "GachaSpin".
Ref<GachaSpinStaticModel> IGameStaticModel::GetGachaSpin(const std::string& id) const {
    return LookUp(spins, "Spin", id);
}

Ref<BundleModel> IGameStaticModel::GetBundleModel(const std::string& id) const {
    return LookUp(bundles, "Bundle", id);
}

Ref<ArenaStaticModel> IGameStaticModel::GetArena(const std::string& id) const {
    return LookUp(arenas, "Arena", id);
}

Ref<QuestGroupStaticModel> IGameStaticModel::GetQuestGroup(const std::string& id) const {
    return LookUp(questGroups, "QuestGroup", id);
}

Ref<QuestStaticModel> IGameStaticModel::GetQuest(const std::string& id) const {
    return LookUp(quests, "Quest", id);
}

Ref<ChestStaticModel> IGameStaticModel::GetChest(const std::string& id) const {
    return LookUp(chests, "Chest", id);
}

// Takes no id, yet can still fail: while the table lacks its "config" record, each call sends a
// report and answers nothing. Test the result before reading settings from it.
Ref<ConfigurationStaticModel> IGameStaticModel::GetConfiguration() const {
    return LookUp(config, "Configuration", ConfigurationId);
}

List<Ref<ResourceStaticModel>> IGameStaticModel::GetResourcesArray() const {
    return resources.Values();
}

// Scans the table in its iteration order on each call and stops at the first hit, so that order
// decides if several resources are marked premium. The table must hold no empty `Ref`, because
// each visited record is dereferenced.
std::string IGameStaticModel::GetPremiumResourceId() const {
    for (const auto& [id, resource] : resources) {
        if (resource->premium) {
            // Returns the record's own `id`, not the key it is filed under. The result works in
            // `GetResource` only if whoever filled the table made the two equal.
            return resource->id;
        }
    }
    // Having no premium resource is not reported, unlike a failed lookup by id.
    return {};
}

// The setters file a value under the given key without comparing it with any id inside the record;
// keeping the two equal is up to the caller. `config` and `bundles` have no setter and are filled
// through the public members or the type description.
void IGameStaticModel::SetCrc(const std::string& id, const std::string& crc) {
    crcList.Set(id, crc);
}

void IGameStaticModel::SetInApp(const std::string& id, const Ref<InAppStaticModel>& record) {
    inApps.Set(id, record);
}

void IGameStaticModel::SetInGame(const std::string& id, const Ref<InGameStaticModel>& record) {
    inGames.Set(id, record);
}

void IGameStaticModel::SetResource(const std::string& id, const Ref<ResourceStaticModel>& record) {
    resources.Set(id, record);
}

void IGameStaticModel::SetCharacter(const std::string& id, const Ref<CharacterStaticModel>& record) {
    characters.Set(id, record);
}

void IGameStaticModel::SetLeveling(const std::string& id, const Ref<LevelingStaticModel>& record) {
    leveling.Set(id, record);
}

void IGameStaticModel::SetItem(const std::string& id, const Ref<ItemStaticModel>& record) {
    items.Set(id, record);
}

void IGameStaticModel::SetBuilding(const std::string& id, const Ref<BuildingStaticModel>& record) {
    buildings.Set(id, record);
}

void IGameStaticModel::SetInventory(const std::string& id, const Ref<InventoryStaticModel>& record) {
    inventories.Set(id, record);
}

void IGameStaticModel::SetGachaSpin(const std::string& id, const Ref<GachaSpinStaticModel>& record) {
    spins.Set(id, record);
}

void IGameStaticModel::SetArena(const std::string& id, const Ref<ArenaStaticModel>& record) {
    arenas.Set(id, record);
}

void IGameStaticModel::SetQuestGroup(const std::string& id, const Ref<QuestGroupStaticModel>& record) {
    questGroups.Set(id, record);
}

void IGameStaticModel::SetQuest(const std::string& id, const Ref<QuestStaticModel>& record) {
    quests.Set(id, record);
}

void IGameStaticModel::SetChest(const std::string& id, const Ref<ChestStaticModel>& record) {
    chests.Set(id, record);
}

// The serializers build the text of a whole table anew on each call, so keep the result if it is
// needed more than once. `crcList` and `bundles` have none.
std::string IGameStaticModel::GetSerializedInAppData() const {
    return WriteJson(inApps).ToString();
}

std::string IGameStaticModel::GetSerializedInGameData() const {
    return WriteJson(inGames).ToString();
}

std::string IGameStaticModel::GetSerializedResourceData() const {
    return WriteJson(resources).ToString();
}

std::string IGameStaticModel::GetSerializedCharacterData() const {
    return WriteJson(characters).ToString();
}

std::string IGameStaticModel::GetSerializedLevelingData() const {
    return WriteJson(leveling).ToString();
}

std::string IGameStaticModel::GetSerializedItemData() const {
    return WriteJson(items).ToString();
}

std::string IGameStaticModel::GetSerializedBuildingData() const {
    return WriteJson(buildings).ToString();
}

std::string IGameStaticModel::GetSerializedInventoryData() const {
    return WriteJson(inventories).ToString();
}

// Writes the whole `config` table, not just the one record that `GetConfiguration` returns.
std::string IGameStaticModel::GetSerializedConfigurationData() const {
    return WriteJson(config).ToString();
}

std::string IGameStaticModel::GetSerializedGachaSpinData() const {
    return WriteJson(spins).ToString();
}

// After a `Clear` this can still give arena records, while the other serializers write emptied
// tables.
std::string IGameStaticModel::GetSerializedArenaData() const {
    return WriteJson(arenas).ToString();
}

std::string IGameStaticModel::GetSerializedQuestGroupData() const {
    return WriteJson(questGroups).ToString();
}

std::string IGameStaticModel::GetSerializedQuestData() const {
    return WriteJson(quests).ToString();
}

std::string IGameStaticModel::GetSerializedChestData() const {
    return WriteJson(chests).ToString();
}

} // namespace game
