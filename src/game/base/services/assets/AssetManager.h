#pragma once

#include "engine/scene/Scene.h"
#include "game/base/services/assets/IAssetProvider.h"

namespace game {

class AssetProvider;
class CustomAtlasSettings;
class SpriteAtlas;

/// Asks the sources of assets in turn: downloaded bundles, sprite atlases, the hand-made atlas, the game's content.
class AssetManager : public IAssetProvider, public IProvideFromAtlas, public IDisposable {
public:
    static void Describe(Type<AssetManager>& type);

    Ref<Sprite> ProvideSpriteFromAtlasByName(const std::string& name) override;
    bool UnloadResource(const std::string& name) override;
    void Dispose() override;

private:
    void OnInject() override;
    Ref<Object> Provide(const AssetRequest& request) override;
    List<Ref<SpriteAtlas>> CreateAtlases();

    Inject<Container> _container;
    Inject<CustomAtlasSettings> _settings;
    Ref<AssetProvider> nextProvider; ///< The head of the chain.
    Ref<AssetProvider> resourcesProvider;
    Ref<AssetProvider> bundleProvider;
    Ref<AssetProvider> atlasProvider; ///< Empty without a hand-made atlas.
    Ref<AssetProvider> newSystemAtlasProvider;
};

/// Binds the `AssetManager`.
class DIBundleInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
