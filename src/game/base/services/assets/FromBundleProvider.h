#pragma once

#include "game/base/services/assets/AssetProvider.h"

namespace platform {
class AssetBundle;
}
namespace game {

class IGameStaticModel;
class IMessageBusGlobalSubscriber;

/// A scene ends: what was taken from bundles for it is released.
struct ExitSceneEvent {};

/// Finds assets in downloaded bundles. The preferences say which bundle holds a name. A bundle stays open until
/// everything that was taken from it has been released.
class FromBundleProvider : public AssetProvider {
public:
    static void Describe(Type<FromBundleProvider>& type);

    void Dispose() override;
    /// Blocks while a bundle has to be downloaded.
    Ref<Object> ProvideResourceByName(const AssetRequest& request) override;
    bool UnloadResource(const std::string& name) override;

private:
    struct BundleData {
        Ref<platform::AssetBundle> bundle;
        int assetsCount = 0; ///< Handed out and not yet released.
    };

    void OnInject() override;
    void SubscribeToBus();
    void OnExitScene();
    Ref<Object> LoadFromBundle(const std::string& assetName, bool closeBundle);
    Ref<platform::AssetBundle> OpenBundle(const std::string& bundleName) const;

    Inject<IMessageBusGlobalSubscriber> bus;
    Inject<IGameStaticModel> gameModel;
    Map<std::string, BundleData> openedBundles;
    List<std::string> toCleanOnExitSceneBundles;
};

} // namespace game
