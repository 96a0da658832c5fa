/*
 * Implements the links of the asset chain that need no bundles. Each override looks in its own
 * source first and, on a miss, calls the base method, which passes the unchanged request to the
 * next link or answers null at the end. Results travel back as plain objects, and the typed front
 * in `IAssetProvider` casts them to the wanted class.
 */
#include "game/base/services/assets/AssetProvider.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "game/base/services/assets/Atlas.h"
#include "game/base/services/assets/CustomAtlasSettings.h"

namespace game {
namespace {

/// The prefab's root, or its component of the wanted class.
Ref<Object> FindInPrefab(const AssetRequest& request) {
    if (!Assets::HasPrefab(request.name)) {
        return nullptr;
    }
    const Ref<Node> root = Assets::Load<Node>(request.name);
    for (const Ref<Component>& component : root->Components()) {
        // The first component that the cast accepts wins. If none does, the root itself is
        // returned, which is what a request for a `Node` is after; for another class the caller's
        // `As` then yields nothing.
        if (request.type.cast(component.Get())) {
            return component;
        }
    }
    return root;
}

} // namespace

Ref<Sprite> IAssetProvider::ProvideResourceByName(const std::string& name) {
    // Takes the template's defaults: a bundle opened for the sprite stays open, and its clean type
    // is `ON_EXIT_SCENE`.
    return ProvideResourceByName<Sprite>(name);
}

Ref<Object> AssetProvider::ProvideResourceByName(const AssetRequest& request) {
    return nextProvider ? nextProvider->ProvideResourceByName(request) : nullptr;
}

bool AssetProvider::UnloadResource(const std::string& name) {
    // The end of the chain answers false, meaning that no link has released anything.
    return nextProvider && nextProvider->UnloadResource(name);
}

FromNewAtlasSystemProvider::FromNewAtlasSystemProvider(List<Ref<SpriteAtlas>> atlases) : atlases(std::move(atlases)) {}

Ref<Object> FromNewAtlasSystemProvider::ProvideResourceByName(const AssetRequest& request) {
    for (const Ref<SpriteAtlas>& atlas : atlases) {
        // The requested class is not looked at here: a name that an atlas holds is answered with
        // its sprite.
        if (const Ref<Sprite> sprite = atlas->GetSprite(request.name)) {
            return sprite;
        }
    }
    return AssetProvider::ProvideResourceByName(request);
}

FromAtlasProvider::FromAtlasProvider(Ref<Atlas> atlas) : atlas(std::move(atlas)) {}

Ref<Object> FromAtlasProvider::ProvideResourceByName(const AssetRequest& request) {
    if (const Ref<Sprite> sprite = atlas->GetSprite(request.name)) {
        return sprite;
    }
    return AssetProvider::ProvideResourceByName(request);
}

Ref<Object> FromResourcesFolderProvider::ProvideResourceByName(const AssetRequest& request) {
    // An exact match of types: a request for any class other than `Sprite` itself is looked up as
    // a prefab.
    const bool wantsSprite = *request.type.type == typeid(Sprite);
    const Ref<Object> asset = wantsSprite ? Ref<Object>(Sprite::Find(request.name)) : FindInPrefab(request);
    return asset ? asset : AssetProvider::ProvideResourceByName(request);
}

} // namespace game
