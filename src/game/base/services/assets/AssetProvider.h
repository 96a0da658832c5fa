#pragma once

#include "game/base/services/assets/IAssetProvider.h"

namespace game {

class Atlas;
class SpriteAtlas;

/// A link in the chain of sources. What it does not have, it asks of the next.
class AssetProvider : public virtual Object {
public:
    void SetNextProvider(const Ref<AssetProvider>& provider) { nextProvider = provider; }

    virtual void Dispose() {}
    virtual Ref<Object> ProvideResourceByName(const AssetRequest& request);
    virtual bool UnloadResource(const std::string& name);

protected:
    Ref<AssetProvider> nextProvider;
};

/// Finds sprites in sprite atlases; the first that has one wins.
class FromNewAtlasSystemProvider : public AssetProvider {
public:
    explicit FromNewAtlasSystemProvider(List<Ref<SpriteAtlas>> atlases);

    Ref<Object> ProvideResourceByName(const AssetRequest& request) override;

private:
    List<Ref<SpriteAtlas>> atlases;
};

/// Finds sprites in the hand-made atlas.
class FromAtlasProvider : public AssetProvider {
public:
    explicit FromAtlasProvider(Ref<Atlas> atlas);

    Ref<Object> ProvideResourceByName(const AssetRequest& request) override;

private:
    Ref<Atlas> atlas;
};

/// Finds the sprites and prefabs of the game's own content.
class FromResourcesFolderProvider : public AssetProvider {
public:
    Ref<Object> ProvideResourceByName(const AssetRequest& request) override;
};

} // namespace game
