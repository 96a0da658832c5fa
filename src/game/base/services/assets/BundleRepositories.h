#pragma once

#include "game/Game.h"
#include "platform/device/AssetBundle.h"

namespace game {

/// Where one bundle comes from.
struct RepositoryConfig {
    Weak<Component> monoB; ///< Runs the download.
    std::string bundleName;
    std::string url;
    std::string hash; ///< 128 bits, in hexadecimal.
    uint32_t version = 0;
    uint32_t crc = 0;
    Action<const Error&> taskOnError;
};

/// One downloadable bundle. It has no assets until its download has succeeded.
class BundleRepository : public virtual Object {
public:
    explicit BundleRepository(RepositoryConfig config) : _config(std::move(config)) {}

    const std::string& Name() const { return _config.bundleName; }
    uint32_t Version() const { return _config.version; }

    /// Starts the download. The handle's `Join` waits for its end; a failure goes to `taskOnError`.
    RoutineHandle InitializeRepositoryTask() { return _config.monoB->StartLastingRoutine(DownloadBundle()); }
    bool Initialized() const { return !_error; }

    /// Of a running download, and otherwise 0. A file arrives in one piece, so there is never a part to report.
    float Progress() const { return 0; }

    List<std::string> GetAssetNames() const;
    Ref<Node> GetResourceByName(const std::string& name) const { return GetResourceByType<Node>(name); }

    template <class T>
    Ref<T> GetResourceByType(const std::string& name) const {
        return _assetBundle ? _assetBundle->LoadAsset(name).template As<T>() : nullptr;
    }

    template <class T>
    List<Ref<T>> GetResourcesByType() const {
        const auto assets =
            GetAssetNames().Select([this](const std::string& name) { return GetResourceByType<T>(name); });
        return assets.Where([](const Ref<T>& asset) { return bool(asset); });
    }

    /// Releases the bundle. What has been loaded from it stays.
    void FreeResources();

private:
    Routine DownloadBundle();

    RepositoryConfig _config;
    Ref<platform::AssetBundle> _assetBundle;
    bool _error = true;
};

/// The downloadable bundles, by name. One that is unknown or not downloaded answers nothing.
class BundleRepositories : public virtual Object {
public:
    /// Nothing when the name is taken.
    Ref<BundleRepository> CreateNewBundleRepositoryWithConfig(const RepositoryConfig& config);
    bool IsRepositoryInitializated(const std::string& name) const;
    float GetBundleProgress(const std::string& bundleName) const;

    template <class T = Node>
    Ref<T> GetResourceFromBundle(const std::string& bundleName, const std::string& resourceName) const {
        return bundles.Contains(bundleName) ? bundles.At(bundleName)->GetResourceByType<T>(resourceName) : nullptr;
    }

    template <class T>
    List<Ref<T>> GetResourcesFromBundle(const std::string& bundleName) const {
        return bundles.Contains(bundleName) ? bundles.At(bundleName)->GetResourcesByType<T>() : List<Ref<T>>();
    }

    template <class T>
    List<Ref<Node>> GetResourcesFromBundleWithComponent(const std::string& bundleName) const {
        const auto hasComponent = [](const Ref<Node>& prefab) { return bool(prefab->GetComponent<T>()); };
        return GetResourcesFromBundle<Node>(bundleName).Where(hasComponent);
    }

    void FreeBundleResourcesByName(const std::string& bundleName);
    void FreeBundlesResources();

    /// Forgets the repository without releasing its bundle.
    bool UnloadRepository(const std::string& name) { return bundles.Remove(name); }

private:
    Map<std::string, Ref<BundleRepository>> bundles;
};

} // namespace game
