#pragma once

#include "game/base/data/model/RecordTable.h"

namespace game {

class ArenaStaticModel;
class BuildingStaticModel;
class BundleModel;
class CharacterStaticModel;
class ChestStaticModel;
class ConfigurationStaticModel;
class GachaSpinStaticModel;
class InAppStaticModel;
class InGameStaticModel;
class InventoryStaticModel;
class ItemStaticModel;
class LevelingStaticModel;
class QuestGroupStaticModel;
class QuestStaticModel;
class ResourceStaticModel;

/// The designers' data: read-only tables of records by id. `GameStaticModel` fills them from the data bundle.
class IGameStaticModel : public virtual Object {
public:
    static void Describe(Type<IGameStaticModel>& type);

    IGameStaticModel();
    ~IGameStaticModel() override;

    /// The server's id of this device's user, kept in the preferences; empty until the first registration.
    std::string LocalUserId() const;
    void SetLocalUserId(const std::string& id);

    /// The nicknames that the server refuses.
    const Array<std::string>& InvalidNicks() const { return _invalidNicks; }
    void SetInvalidNicks(const Array<std::string>& nicks) { _invalidNicks = nicks; }

    /// Fills `target`, which holds this model as its "gameData", from the bundle packaged with the app or from the
    /// last download. False when neither has this checksum, so that the bundle must be downloaded.
    virtual bool UseBundleInCache(Object& target, const std::string& bundleName, const std::string& crc) = 0;

    /// Fills `target` from a downloaded, deciphered bundle and caches it. False when the text is no bundle.
    virtual bool SetAndSave(Object& target, const std::string& bundleName, const std::string& crc,
                            const std::string& content) = 0;

    /// Empties every table but the arenas.
    void Clear();

    // The ids of each table.
    List<std::string> Crcs() const;
    List<std::string> InApps() const;
    List<std::string> InGames() const;
    List<std::string> Resources() const;
    List<std::string> Characters() const;
    List<std::string> Levelings() const;
    List<std::string> Items() const;
    List<std::string> Buildings() const;
    List<std::string> Inventories() const;
    List<std::string> Configurations() const;
    List<std::string> GachaSpins() const;
    List<std::string> Bundles() const;
    List<std::string> Arenas() const;
    List<std::string> QuestGroups() const;
    List<std::string> Quests() const;
    List<std::string> Chests() const;

    // A lookup of an id that its table lacks is reported, and answers nothing.
    std::string GetCrc(const std::string& id) const;
    Ref<InAppStaticModel> GetInApp(const std::string& id) const;
    Ref<InGameStaticModel> GetInGame(const std::string& id) const;
    Ref<ResourceStaticModel> GetResource(const std::string& id) const;
    Ref<CharacterStaticModel> GetCharacter(const std::string& id) const;
    Ref<ItemStaticModel> GetItem(const std::string& id) const;
    Ref<BuildingStaticModel> GetBuilding(const std::string& id) const;
    Ref<InventoryStaticModel> GetInventory(const std::string& id) const;
    Ref<GachaSpinStaticModel> GetGachaSpin(const std::string& id) const;
    Ref<BundleModel> GetBundleModel(const std::string& id) const;
    Ref<ArenaStaticModel> GetArena(const std::string& id) const;
    Ref<QuestGroupStaticModel> GetQuestGroup(const std::string& id) const;
    Ref<QuestStaticModel> GetQuest(const std::string& id) const;
    Ref<ChestStaticModel> GetChest(const std::string& id) const;
    Ref<ConfigurationStaticModel> GetConfiguration() const;

    const Map<std::string, Ref<LevelingStaticModel>>& GetLeveling() const { return leveling; }
    List<Ref<ResourceStaticModel>> GetResourcesArray() const;

    /// The first resource that is marked premium; empty when none is.
    std::string GetPremiumResourceId() const;

    void SetCrc(const std::string& id, const std::string& crc);
    void SetInApp(const std::string& id, const Ref<InAppStaticModel>& record);
    void SetInGame(const std::string& id, const Ref<InGameStaticModel>& record);
    void SetResource(const std::string& id, const Ref<ResourceStaticModel>& record);
    void SetCharacter(const std::string& id, const Ref<CharacterStaticModel>& record);
    void SetLeveling(const std::string& id, const Ref<LevelingStaticModel>& record);
    void SetItem(const std::string& id, const Ref<ItemStaticModel>& record);
    void SetBuilding(const std::string& id, const Ref<BuildingStaticModel>& record);
    void SetInventory(const std::string& id, const Ref<InventoryStaticModel>& record);
    void SetGachaSpin(const std::string& id, const Ref<GachaSpinStaticModel>& record);
    void SetArena(const std::string& id, const Ref<ArenaStaticModel>& record);
    void SetQuestGroup(const std::string& id, const Ref<QuestGroupStaticModel>& record);
    void SetQuest(const std::string& id, const Ref<QuestStaticModel>& record);
    void SetChest(const std::string& id, const Ref<ChestStaticModel>& record);

    std::string GetSerializedInAppData() const;
    std::string GetSerializedInGameData() const;
    std::string GetSerializedResourceData() const;
    std::string GetSerializedCharacterData() const;
    std::string GetSerializedLevelingData() const;
    std::string GetSerializedItemData() const;
    std::string GetSerializedBuildingData() const;
    std::string GetSerializedInventoryData() const;
    std::string GetSerializedConfigurationData() const;
    std::string GetSerializedGachaSpinData() const;
    std::string GetSerializedArenaData() const;
    std::string GetSerializedQuestGroupData() const;
    std::string GetSerializedQuestData() const;
    std::string GetSerializedChestData() const;

    Map<std::string, std::string> crcList;
    RecordTable<InAppStaticModel> inApps;
    RecordTable<InGameStaticModel> inGames;
    RecordTable<ResourceStaticModel> resources;
    RecordTable<CharacterStaticModel> characters;
    RecordTable<LevelingStaticModel> leveling;
    RecordTable<ItemStaticModel> items;
    RecordTable<BuildingStaticModel> buildings;
    RecordTable<InventoryStaticModel> inventories;
    RecordTable<ConfigurationStaticModel> config;
    RecordTable<GachaSpinStaticModel> spins;
    RecordTable<BundleModel> bundles;
    RecordTable<ArenaStaticModel> arenas;
    RecordTable<QuestGroupStaticModel> questGroups;
    RecordTable<QuestStaticModel> quests;
    RecordTable<ChestStaticModel> chests;

protected:
    virtual void SendMissingDefinitionError(const std::string& elementType, const std::string& templateId) const = 0;

private:
    template <class Record>
    Record LookUp(const Map<std::string, Record>& table, const char* elementType, const std::string& id) const;

    Array<std::string> _invalidNicks;
};

} // namespace game
