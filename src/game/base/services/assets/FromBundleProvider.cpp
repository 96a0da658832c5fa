/*
 * Serves assets from downloaded bundles and keeps a count for each bundle it leaves open. A
 * request goes from the asset's name through the preferences to a bundle name; that bundle is
 * reused if open, and otherwise obtained with the URL, hash and CRC from its model. A miss is
 * passed to the next provider. `UnloadResource` counts down and closes the bundle at zero, and the
 * scene's exit calls it for the names collected until then.
 */
#include "game/base/services/assets/FromBundleProvider.h"

#include "game/base/data/model/BundleModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "platform/device/AssetBundle.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

constexpr const char* COPY_SUFFIX = "(clone)";

} // namespace

DESCRIBE(FromBundleProvider) {
    INJECT(bus, gameModel);
}

void FromBundleProvider::OnInject() {
    SubscribeToBus();
    // Subscribes again after the bus has been cleared, so that the end of a scene is still heard.
    bus->Cleared().Add({this, &FromBundleProvider::SubscribeToBus});
}

void FromBundleProvider::SubscribeToBus() {
    bus->Subscribe<ExitSceneEvent>({this, &FromBundleProvider::OnExitScene});
}

void FromBundleProvider::Dispose() {
    for (const auto& [name, opened] : openedBundles) {
        opened.bundle->Unload(true);
    }
    openedBundles.Clear();
    if (bus) {
        // Takes back both registrations of `OnInject`. If the one on `Cleared` stayed, a later
        // clearing would subscribe this disposed provider again.
        bus->UnSubscribeAll(this);
        bus->Cleared().Remove({this, &FromBundleProvider::SubscribeToBus});
    }
}

Ref<Object> FromBundleProvider::ProvideResourceByName(const AssetRequest& request) {
    if (request.name.empty()) {
        return nullptr;
    }
    // Preferences, bundles and the clean-up list are all addressed in lower case, while the next
    // provider gets the name as it was written.
    const std::string assetName = ToLower(request.name);
    const Ref<Object> asset = LoadFromBundle(assetName, request.closeBundle);
    if (!asset && nextProvider) {
        return nextProvider->ProvideResourceByName(request);
    }
    if (request.cleanType == CleanType::ON_EXIT_SCENE) {
        // A name asked for twice is listed twice, so the scene's exit calls `UnloadResource` once
        // per request. Assets from the next provider have returned above and are not listed.
        toCleanOnExitSceneBundles.Add(assetName);
    }
    return asset;
}

Ref<Object> FromBundleProvider::LoadFromBundle(const std::string& assetName, bool closeBundle) {
    const std::string bundleName = platform::Preferences::GetString(assetName);
    if (openedBundles.Contains(bundleName)) {
        BundleData& opened = openedBundles.At(bundleName);
        ++opened.assetsCount;
        return opened.bundle->LoadAsset(assetName);
    }

    const Ref<platform::AssetBundle> bundle = OpenBundle(bundleName);
    if (!bundle) {
        return nullptr;
    }
    const Ref<Object> asset = bundle->LoadAsset(assetName);
    // `closeBundle` matters only for a bundle opened by this very call; one that was already open
    // stays so.
    if (asset && !closeBundle) {
        // The count starts at 1 for this asset. Two further requests make it 3, and the third
        // release brings it to 0 and closes the bundle.
        openedBundles.Set(bundleName, BundleData{bundle, 1});
    } else {
        // With `false`, an asset just loaded outlives its closed bundle.
        bundle->Unload(false);
    }
    return asset;
}

Ref<platform::AssetBundle> FromBundleProvider::OpenBundle(const std::string& bundleName) const {
    // An empty name is answered without asking the model, and a name without a model yields no
    // bundle either.
    const Ref<BundleModel> model = bundleName.empty() ? nullptr : gameModel->GetBundleModel(bundleName);
    return model ? platform::AssetBundle::DownloadNow({model->URL(), model->HASH(), model->CRC()}).bundle : nullptr;
}

bool FromBundleProvider::UnloadResource(const std::string& name) {
    const std::string lowerName = ToLower(name);
    // Cuts off the suffix of a copied node: "Tile(Clone)" becomes "tile(clone)" and then "tile".
    // Without the suffix, `find` returns `npos` and the whole name is kept.
    const std::string bundleName = lowerName.substr(0, lowerName.find(COPY_SUFFIX));
    if (!openedBundles.Contains(bundleName)) {
        return AssetProvider::UnloadResource(bundleName);
    }
    BundleData& opened = openedBundles.At(bundleName);
    if (--opened.assetsCount <= 0) {
        opened.bundle->Unload(true);
        openedBundles.Remove(bundleName);
    }
    return true;
}

void FromBundleProvider::OnExitScene() {
    // The list is emptied before the loop, so the next scene starts with a fresh one.
    for (const std::string& name : std::exchange(toCleanOnExitSceneBundles, {})) {
        UnloadResource(name);
    }
}

} // namespace game
