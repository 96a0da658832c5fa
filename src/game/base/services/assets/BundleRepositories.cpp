/*
 * Downloads bundles and gives access to their assets by bundle name. A repository is created from
 * its configuration, and its download routine then sets `_assetBundle` and `_error`, on which
 * later queries depend. `BundleRepositories` looks up the repository and forwards to it, with a
 * neutral answer for a name it does not know.
 */
#include "game/base/services/assets/BundleRepositories.h"

namespace game {

using platform::AssetBundle;

Routine BundleRepository::DownloadBundle() {
    const AssetBundle::Result result = co_await AssetBundle::Download({_config.url, _config.hash, _config.crc});
    // The flag starts as true, so `Initialized` is false before and during the first download and
    // turns true only here, on success.
    _error = !result.bundle;
    if (_error) {
        _config.taskOnError(Error("WWW download had an error:{} (url:{})", result.error, _config.url));
    } else {
        _assetBundle = result.bundle;
    }
}

List<std::string> BundleRepository::GetAssetNames() const {
    return _assetBundle ? _assetBundle->GetAllAssetNames() : List<std::string>();
}

void BundleRepository::FreeResources() {
    if (_assetBundle) {
        // The member is emptied as the bundle is unloaded, so a second call finds nothing to do.
        std::exchange(_assetBundle, nullptr)->Unload(false);
    }
}

Ref<BundleRepository> BundleRepositories::CreateNewBundleRepositoryWithConfig(const RepositoryConfig& config) {
    if (bundles.Contains(config.bundleName)) {
        return nullptr;
    }
    return bundles.Add(config.bundleName, New<BundleRepository>(config));
}

bool BundleRepositories::IsRepositoryInitializated(const std::string& name) const {
    return !name.empty() && bundles.Contains(name) && bundles.At(name)->Initialized();
}

float BundleRepositories::GetBundleProgress(const std::string& bundleName) const {
    return bundles.Contains(bundleName) ? bundles.At(bundleName)->Progress() : 0;
}

void BundleRepositories::FreeBundleResourcesByName(const std::string& bundleName) {
    if (bundles.Contains(bundleName)) {
        bundles.At(bundleName)->FreeResources();
    }
}

void BundleRepositories::FreeBundlesResources() {
    // The repositories stay in the map, so their names remain taken for
    // `CreateNewBundleRepositoryWithConfig`.
    for (const auto& [name, repository] : bundles) {
        repository->FreeResources();
    }
}

} // namespace game
