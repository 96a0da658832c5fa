/*
 * Declares the client's in-memory picture of one user's data: record tables keyed by string id,
 * plus typed reads of the server's variables. Outside code works through the public methods, which
 * look up, store, remove, count and serialize records table by table. The tables themselves are
 * protected, so a subclass can reach them directly. The class is abstract, because a subclass has
 * to supply the inbox.
 */
#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/base/data/model/RecordTable.h"

namespace engine {
class Sprite;
}
namespace game {

// Forward declarations keep the record headers out of this one. They are enough to name a
// `Ref<ItemDynamicModel>` in a signature, but code that reads a record's members must include that
// record's own header.
class BuildingDynamicModel;
class CharacterDynamicModel;
class ChestDynamicModel;
class GameVariableModel;
class InBoxModel;
class IncrementalSaleDynamicModel;
class InventoryDynamicModel;
class ItemDynamicModel;
class PlayerDynamicModel;
class ProgressDynamicModel;
class QuestDynamicModel;
class QuestGroupDynamicModel;
class SaleDynamicModel;
class StatisticsDynamicModel;

/// What the server owns of this user: tables of records by id. The client never saves it or sends it back.
class IGameDynamicModel : public virtual Object {
public:
    /// The key of the main character until a reply names another.
    static constexpr const char* MainPlayerKey = "MAIN_PLAYER";

    // The constructor and destructor are only declared here because the record types are
    // incomplete at this point, and building or destroying the tables may need their full
    // definitions.
    IGameDynamicModel();
    ~IGameDynamicModel() override;

    // The server's variables. Each answers the default when the variable is missing, of another type or unreadable.
    int64_t GetVariableLong(const std::string& name, int64_t defaultValue = 0) const;
    // The default doubles as the failure result: with the argument left out, an empty string may
    // mean a missing variable or one stored empty. Pass a distinctive default where the difference
    // matters.
    std::string GetVariableString(const std::string& name, const std::string& defaultValue = {}) const;
    DateTime GetVariableDateTime(const std::string& name, DateTime defaultValue = {}) const;
    // With a `defaultValue` of 1.5, a missing or unreadable variable gives 1.5. With the argument
    // left out it gives 0, which looks the same as a stored 0.
    double GetVariableDouble(const std::string& name, double defaultValue = 0) const;
    Ref<Sprite> GetVariableSprite(const std::string& name, const Ref<Sprite>& defaultValue = {}) const;
    // Hands out the live table by reference, not a copy, so it shows later changes and must not be
    // kept beyond the life of the model.
    const Map<std::string, Ref<GameVariableModel>>& GetGameVariables() const { return gameVariables; }
    List<Ref<GameVariableModel>> GetVariablesStartingWith(const std::string& prefix) const;

    // The ids of each table. `Characters` leaves out the `MainPlayerKey`.
    List<std::string> Players() const;
    // A table holding `MAIN_PLAYER` and two other characters gives two ids here, so the length of
    // this list is not the size of the table.
    List<std::string> Characters() const;
    List<std::string> Items() const;
    List<std::string> Buildings() const;
    List<std::string> Inventories() const;
    List<std::string> Progress() const;
    List<std::string> Quests() const;
    List<std::string> QuestsGroups() const;
    List<std::string> Statistics() const;
    List<std::string> Sales() const;
    List<std::string> IncrementalSales() const;
    List<std::string> PlayerChests() const;
    List<std::string> FreeChests() const;

    // A lookup of an absent id answers nothing, but `GetPlayer` throws.
    Ref<PlayerDynamicModel> GetPlayer(const std::string& id) const;
    // From here on, a caller has to test the `Ref` before using it, whereas a call to `GetPlayer`
    // has to be ready for an exception.
    Ref<CharacterDynamicModel> GetCharacter(const std::string& id) const;
    Ref<ItemDynamicModel> GetItem(const std::string& id) const;
    Ref<BuildingDynamicModel> GetBuilding(const std::string& id) const;
    Ref<InventoryDynamicModel> GetInventory(const std::string& id) const;
    // Asks for a template id, while `SetProgress` and `RemoveProgress` take a plain `id`.
    // Inventories have both kinds of lookup, so check which id is in hand before choosing one.
    Ref<ProgressDynamicModel> GetProgressByTemplateId(const std::string& id) const;
    Ref<QuestDynamicModel> GetQuest(const std::string& id) const;
    Ref<QuestGroupDynamicModel> GetQuestGroup(const std::string& id) const;
    Ref<StatisticsDynamicModel> GetStatistic(const std::string& id) const;
    Ref<SaleDynamicModel> GetSale(const std::string& id) const;
    Ref<IncrementalSaleDynamicModel> GetIncrementalSale(const std::string& id) const;
    Ref<ChestDynamicModel> GetPlayerChest(const std::string& id) const;
    Ref<ChestDynamicModel> GetFreeChest(const std::string& id) const;
    Ref<CharacterDynamicModel> GetMainCharacter() const;
    Ref<InventoryDynamicModel> GetInventoryByTemplateId(const std::string& templateId) const;
    List<Ref<BuildingDynamicModel>> GetBuildingsArray() const;
    // No table in this class backs the inbox, which is why it has no setter, removal or count
    // beside those of the records.
    virtual Ref<InBoxModel> GetInbox() const = 0;

    /// -1 when there is no record.
    int GetProgressLevel(const std::string& templateId) const;

    // The id is passed apart from the record, so the caller must give the one under which the
    // record is to be found later. The variables have no setter: outside code can only read them.
    void SetPlayer(const std::string& id, const Ref<PlayerDynamicModel>& record);
    void SetCharacter(const std::string& id, const Ref<CharacterDynamicModel>& record);
    void SetItem(const std::string& id, const Ref<ItemDynamicModel>& record);
    void SetBuilding(const std::string& id, const Ref<BuildingDynamicModel>& record);
    void SetInventory(const std::string& id, const Ref<InventoryDynamicModel>& record);
    void SetProgress(const std::string& id, const Ref<ProgressDynamicModel>& record);
    void SetQuest(const std::string& id, const Ref<QuestDynamicModel>& record);
    void SetQuestsGroup(const std::string& id, const Ref<QuestGroupDynamicModel>& record);
    void SetStatistic(const std::string& id, const Ref<StatisticsDynamicModel>& record);
    void SetSale(const std::string& id, const Ref<SaleDynamicModel>& record);
    void SetIncrementalSale(const std::string& id, const Ref<IncrementalSaleDynamicModel>& record);
    // Player chests and free chests share one record type, so the compiler cannot catch a chest
    // that is sent to the wrong table.
    void SetPlayerChest(const std::string& id, const Ref<ChestDynamicModel>& record);
    void SetFreeChest(const std::string& id, const Ref<ChestDynamicModel>& record);

    // Each setter has a matching removal, count and serializer. A new record table needs all four
    // to be as reachable as the others.
    void RemovePlayer(const std::string& id);
    void RemoveCharacter(const std::string& id);
    void RemoveItem(const std::string& id);
    void RemoveBuilding(const std::string& id);
    void RemoveInventory(const std::string& id);
    void RemoveProgress(const std::string& id);
    void RemoveQuest(const std::string& id);
    void RemoveQuestsGroup(const std::string& id);
    void RemoveStatistic(const std::string& id);
    void RemoveSale(const std::string& id);
    void RemoveIncrementalSale(const std::string& id);
    void RemovePlayerChest(const std::string& id);
    void RemoveFreeChest(const std::string& id);

    int GetPlayerCount() const;
    // Do not use this to size a loop over `Characters()`: that list skips the `MainPlayerKey`, so
    // the two numbers can differ.
    int GetCharacterCount() const;
    int GetItemCount() const;
    int GetBuildingCount() const;
    int GetInventoryCount() const;
    int GetProgressCount() const;
    int GetQuestsCount() const;
    int GetQuestsGroupsCount() const;
    int GetStatisticsCount() const;
    int GetSalesCount() const;
    int GetIncrementalSalesCount() const;
    int GetPlayerChestsCount() const;
    int GetFreeChestsCount() const;

    // The text is returned by value, so a change made to the table afterwards does not show in it.
    std::string GetSerializedPlayerData() const;
    std::string GetSerializedCharacterData() const;
    std::string GetSerializedItemsData() const;
    std::string GetSerializedBuildingsData() const;
    std::string GetSerializedInventoryData() const;
    std::string GetSerializedProgressData() const;
    std::string GetSerializedQuestsData() const;
    std::string GetSerializedQuestsGroupsData() const;
    std::string GetSerializedStatisticsData() const;
    std::string GetSerializedSalesData() const;
    std::string GetSerializedIncrementalSalesData() const;
    std::string GetSerializedPlayerChestData() const;
    std::string GetSerializedFreeChestData() const;

    /// Does nothing: the server keeps this data.
    void Save() {}

    /// Empties the record tables. The variables, the inbox and the friends stay.
    void Clear();

    // Public and writable. Once it holds another id it no longer equals `MainPlayerKey`, while
    // `Characters()` filters on the constant and not on this field.
    std::string main_player_id = MainPlayerKey;

protected:
    // The braces pass the fill mode to the table's constructor. These initializers run before the
    // body of a subclass's constructor, which can therefore use the tables at once.
    RecordTable<PlayerDynamicModel> players{TableFill::MergeRecords};
    RecordTable<CharacterDynamicModel> characters{TableFill::MergeRecords};
    RecordTable<ItemDynamicModel> items{TableFill::MergeRecords};
    RecordTable<BuildingDynamicModel> buildings{TableFill::MergeRecords};
    RecordTable<InventoryDynamicModel> inventories{TableFill::MergeRecords};
    RecordTable<ProgressDynamicModel> progress{TableFill::MergeRecords};
    RecordTable<QuestDynamicModel> quests{TableFill::MergeRecords};
    RecordTable<QuestGroupDynamicModel> questGroups{TableFill::MergeRecords};
    RecordTable<StatisticsDynamicModel> statistics{TableFill::MergeRecords};
    // The two sale tables are the only ones built with `ReplaceTable`; the others use
    // `MergeRecords`. A new table has to choose its mode here too.
    RecordTable<SaleDynamicModel> sales{TableFill::ReplaceTable};
    RecordTable<IncrementalSaleDynamicModel> incrementalSales{TableFill::ReplaceTable};
    RecordTable<ChestDynamicModel> playerChests{TableFill::MergeRecords};
    RecordTable<ChestDynamicModel> freeChests{TableFill::MergeRecords};
    // Being protected and without a setter, this table can be filled only from within the class or
    // a subclass.
    RecordTable<GameVariableModel> gameVariables{TableFill::MergeRecords};
};

} // namespace game
