/*
 * Keeps sprites as a list of named entries and looks them up through a dictionary that Setup
 * builds from it.
 */
#include "game/services/assets/Atlas.h"

#include "engine/render/sprites/Sprite.h"

namespace game::services {

DESCRIBE(SpriteData) {
    FIELDS(sprite, name);
}

DESCRIBE(Atlas) {
    FIELDS(spritesData);
}

void Atlas::Setup() {
    for (const SpriteData& entry : spritesData) {
        // The first entry with a name wins: of two called coin, the second is ignored.
        if (!atlasDict.Contains(entry.name)) {
            atlasDict.Set(entry.name, entry.sprite);
        }
    }
}

Ref<Sprite> Atlas::GetSprite(const std::string& name) const {
    return atlasDict.GetOr(name);
}

// Changes only the list, so GetSprite can find a new sprite only after Setup has run again.
void Atlas::AddSprite(const std::string& name, const Ref<Sprite>& sprite) {
    const SpriteData entry{sprite, name};
    if (!spritesData.Contains(entry)) {
        spritesData.Add(entry);
    }
}

} // namespace game::services
