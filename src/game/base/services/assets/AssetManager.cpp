/*
 * Links the asset sources into a chain once the dependencies are injected, and passes requests and
 * releases to its head. A source that lacks an asset asks the next one, so the order in which
 * `OnInject` links them is the order of precedence. The installer binds both the manager and the
 * settings that it injects.
 */
#include "game/base/services/assets/AssetManager.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/assets/Atlas.h"
#include "game/base/services/assets/CustomAtlasSettings.h"
#include "game/base/services/assets/FromBundleProvider.h"

namespace game {
namespace {

constexpr const char* ATLAS_PATH = "SpriteAtlas";

/// Takes an asset that no scene's end releases.
template <class T>
Ref<T> TakeForGood(AssetProvider& provider, const std::string& name) {
    // The `false` leaves a bundle opened for the asset open, and `MANUAL` keeps the name off the
    // list that is worked through when a scene ends.
    return provider.ProvideResourceByName({name, ValueTypeOf<Ref<T>>(), false, CleanType::MANUAL}).template As<T>();
}

} // namespace

REGISTER(DIBundleInstaller);

DESCRIBE(AssetManager) {
    INJECT(_container, _settings);
}

void AssetManager::OnInject() {
    resourcesProvider = New<FromResourcesFolderProvider>();
    bundleProvider = _container->Create<FromBundleProvider>();
    // Asked of the content directly, because the chain does not exist yet.
    if (const Ref<Atlas> atlas = TakeForGood<Atlas>(*resourcesProvider, ATLAS_PATH)) {
        atlas->Setup();
        atlasProvider = New<FromAtlasProvider>(atlas);
        atlasProvider->SetNextProvider(resourcesProvider);
    }
    // `CreateAtlases` needs `bundleProvider` to exist. It runs while that provider has no next
    // link, so a name that no bundle holds ends there and is not searched for in the content.
    newSystemAtlasProvider = New<FromNewAtlasSystemProvider>(CreateAtlases());
    // Without a hand-made atlas the chain skips that link and goes straight to the content.
    newSystemAtlasProvider->SetNextProvider(atlasProvider ? atlasProvider : resourcesProvider);
    bundleProvider->SetNextProvider(newSystemAtlasProvider);
    nextProvider = bundleProvider;
}

List<Ref<SpriteAtlas>> AssetManager::CreateAtlases() {
    // Asking for these only opens their bundles, from which their sprites are then served.
    for (const std::string& name : _settings->Atlases.BundleAtlasesNames) {
        TakeForGood<SpriteAtlas>(*bundleProvider, name);
    }
    return _settings->Atlases.BuildAtlases;
}

Ref<Object> AssetManager::Provide(const AssetRequest& request) {
    return nextProvider->ProvideResourceByName(request);
}

Ref<Sprite> AssetManager::ProvideSpriteFromAtlasByName(const std::string& name) {
    if (!atlasProvider) {
        Debug::Log("#AssetManager# Atlas is not created!");
        return nullptr;
    }
    // The search starts at the hand-made atlas, so a miss still goes on to the game's content, but
    // bundles and sprite atlases are not asked.
    return TakeForGood<Sprite>(*atlasProvider, name);
}

bool AssetManager::UnloadResource(const std::string& name) {
    return nextProvider->UnloadResource(name);
}

void AssetManager::Dispose() {
    resourcesProvider->Dispose();
    bundleProvider->Dispose();
    // `Provide` and `UnloadResource` go through this reference, so neither may be called after
    // `Dispose`.
    nextProvider = nullptr;
}

void DIBundleInstaller::InstallBindings(Container& container) {
    Assets::Settings<CustomAtlasSettings>()->InstallBindings(container);
    container.BindWithInterfaces<AssetManager>().Eager();
}

} // namespace game
