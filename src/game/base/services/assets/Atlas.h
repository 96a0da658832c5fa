#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// A sprite under a name of the atlas's choosing.
struct SpriteData {
    static void Describe(Type<SpriteData>& type);

    bool operator==(const SpriteData& other) const { return name == other.name; }

    Ref<Sprite> sprite;
    std::string name;
};

/// A hand-made list of sprites by name. The game's is the prefab "SpriteAtlas".
class Atlas : public Component {
public:
    static void Describe(Type<Atlas>& type);

    /// Builds the index. The first entry of a name wins.
    void Setup();
    Ref<Sprite> GetSprite(const std::string& name) const;

    /// Lists a new name. It is not found before the next `Setup`.
    void AddSprite(const std::string& name, const Ref<Sprite>& sprite);

    // For whoever authors the list. They act on the three inputs below, and log what they refuse.
    void CheckIntegrity();
    void TryWriteName();
    void AddSpriteData();
    void AddSpriteListData();

    List<SpriteData> spritesData;

private:
    bool ShouldAddToAtlas(const Ref<Sprite>& sprite, const std::string& name) const;

    Ref<Sprite> _spriteToAdd;
    std::string _nameToAdd;
    Array<Ref<Sprite>> _spriteListToAdd;
    Map<std::string, Ref<Sprite>> atlasDict;
};

} // namespace game
