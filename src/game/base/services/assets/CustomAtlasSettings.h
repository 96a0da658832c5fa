#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// Sprites that belong together, each found by its own name.
class SpriteAtlas : public virtual Object {
public:
    static void Describe(Type<SpriteAtlas>& type);

    Ref<Sprite> GetSprite(const std::string& name) const;

    Array<Ref<Sprite>> sprites;
};

/// Names the sprite atlases that the `AssetManager` searches.
class CustomAtlasSettings : public virtual Object {
public:
    struct Settings {
        static void Describe(Type<Settings>& type);

        Array<Ref<SpriteAtlas>> BuildAtlases;  ///< Those that come with the app.
        Array<std::string> BundleAtlasesNames; ///< Those whose bundles are kept open.
    };

    static void Describe(Type<CustomAtlasSettings>& type);

    void InstallBindings(Container& container);

    Settings Atlases;
};

} // namespace game
