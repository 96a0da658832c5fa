#pragma once

#include "game/Game.h"

#include <filesystem>

namespace game {

/// The sprites that share one packing tag.
struct AtlasData {
    int Count() const { return spriteAtlas.Count(); }

    /// The first sprite of a name stays.
    void AddSprite(const std::string& name, const std::string& guid);
    List<std::string> GetAllGUID() const { return spriteAtlas.Values(); }
    std::string GetGUIDAt(int index) const { return spriteAtlas.EntryAt(index).value; }
    void Delete(const std::string& name) { spriteAtlas.Remove(name); }
    void Delete(const List<std::string>& names);

    std::string Name;
    Map<std::string, std::string> spriteAtlas; ///< Each sprite's GUID, by its name.
};

/// An authoring tool's record of which sprites are packed together. The game does not read it.
class SpritesDB {
public:
    static constexpr const char* PATH = "Assets/Resources/Atlas.json";

    int AtlasCount() const { return atlases.Count(); }
    int SpritesCount() const;

    void Add(const std::string& packingTag, const std::string& name, const std::string& guid);
    List<std::string> GetAllPackingTags() const { return atlases.Keys(); }
    const Map<std::string, AtlasData>& GetAllSprites() const { return atlases; }

    /// Null when the index is out of range.
    const AtlasData* GetAtlasAt(int index) const;
    void DeleteAtlas(int index);

    /// Replaces the file by a JSON object of the tags, each with its sprites' GUIDs.
    void Save(const std::filesystem::path& path = PATH) const;

private:
    Map<std::string, AtlasData> atlases;
};

} // namespace game
