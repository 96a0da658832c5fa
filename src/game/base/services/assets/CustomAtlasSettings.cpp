/*
 * Searches a sprite atlas by sprite name and binds the atlas settings as an instance that others
 * can inject.
 */
#include "game/base/services/assets/CustomAtlasSettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(SpriteAtlas) {
    FIELDS(sprites);
}

Ref<Sprite> SpriteAtlas::GetSprite(const std::string& name) const {
    // Walks the array on each call, and the first sprite of that name wins.
    for (const Ref<Sprite>& sprite : sprites) {
        if (sprite->Name() == name) {
            return sprite;
        }
    }
    return nullptr;
}

DESCRIBE(CustomAtlasSettings::Settings) {
    FIELDS(BuildAtlases, BundleAtlasesNames);
}

DESCRIBE(CustomAtlasSettings) {
    FIELDS(Atlases);
}

void CustomAtlasSettings::InstallBindings(Container& container) {
    container.BindInstance(Ref<CustomAtlasSettings>(*this));
}

} // namespace game
