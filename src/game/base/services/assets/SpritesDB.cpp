/*
 * Groups sprite GUIDs by packing tag in memory and writes the groups out as JSON. `Add` creates a
 * tag's group on first use, and no change reaches the disk before `Save`.
 */
#include "game/base/services/assets/SpritesDB.h"

#include "engine/core/JsonMapper.h"
#include "platform/device/Files.h"

namespace game {

void AtlasData::AddSprite(const std::string& name, const std::string& guid) {
    if (!spriteAtlas.Contains(name)) {
        spriteAtlas.Add(name, guid);
    }
}

void AtlasData::Delete(const List<std::string>& names) {
    for (const std::string& name : names) {
        Delete(name);
    }
}

int SpritesDB::SpritesCount() const {
    int count = 0;
    for (const auto& [tag, atlas] : atlases) {
        count += atlas.Count();
    }
    return count;
}

void SpritesDB::Add(const std::string& packingTag, const std::string& name, const std::string& guid) {
    AtlasData& atlas = atlases.GetOrAdd(packingTag);
    // Set on every call, because `GetOrAdd` may just have created the group without a name.
    atlas.Name = packingTag;
    atlas.AddSprite(name, guid);
}

const AtlasData* SpritesDB::GetAtlasAt(int index) const {
    // The pointer refers to the entry inside `atlases`, so it must not be used once that atlas has
    // been deleted.
    return index >= 0 && index < AtlasCount() ? &atlases.EntryAt(index).value : nullptr;
}

void SpritesDB::DeleteAtlas(int index) {
    // Needs an index from 0 to `AtlasCount() - 1`. The key is copied because `Remove` destroys the
    // entry that holds it.
    const std::string packingTag = atlases.EntryAt(index).key;
    atlases.Remove(packingTag);
}

void SpritesDB::Save(const std::filesystem::path& path) const {
    Json database = Json::MakeObject();
    for (const auto& [tag, atlas] : atlases) {
        // Only the map from names to GUIDs is written; the atlas's `Name` is already there as the
        // tag.
        database.Set(tag, ToJson(atlas.spriteAtlas));
    }
    platform::files::WriteAtomically(path, database.ToString());
}

} // namespace game
