/*
 * Wires the ad system into the scene's container and makes the controllers on request. The
 * installer binds its two instances, the factory and the events services; the provider later asks
 * the factory for a controller per enabled format. The factory builds through the container, so a
 * controller's injected members are filled from the container's bindings.
 */
#include "engine/scene/Scene.h"
#include "game/base/services/ads/AdRevenueEventsService.h"
#include "game/base/services/ads/AppLovinBannerAdProviderController.h"
#include "game/base/services/ads/AppLovinInterstitialAdProviderController.h"
#include "game/base/services/ads/AppLovinMaxSettings.h"
#include "game/base/services/ads/AppLovinRewardedAdProviderController.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

/// Makes each format's controller with its ad unit.
class AppLovinMaxAdProviderControllerFactory : public IAdProviderControllerFactory {
public:
    static void Describe(Type<AppLovinMaxAdProviderControllerFactory>& type);

    // routineRunner goes to the full-screen formats, which wait in routines; the banner takes the
    // default position instead.
    Ref<IAdProviderController> CreateProviderController(EAdType type, Component& routineRunner) override {
        switch (type) {
        case EAdType::Rewarded:
            return _container->Create<AppLovinRewardedAdProviderController>(_settings->RewardVideoAdUnitId(),
                                                                            routineRunner);
        case EAdType::Interstitial:
            return _container->Create<AppLovinInterstitialAdProviderController>(_settings->InterstitialAdUnitId(),
                                                                                routineRunner);
        case EAdType::Banner:
            return _container->Create<AppLovinBannerAdProviderController>(_settings->BannerAdUnitId(),
                                                                          _settings->defaultBannerPosition);
        }
        // Reached when type matches none of the cases; the caller gets null for it.
        return nullptr;
    }

private:
    Inject<Container> _container;
    Inject<AppLovinMaxSettings> _settings;
};

DESCRIBE(AppLovinMaxAdProviderControllerFactory) {
    INJECT(_container, _settings);
}

/// Binds the advertising.
class DIVideoAdInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIVideoAdInstaller>& type);

    void InstallBindings(Container& container) override {
        // The rewarded controller injects this system and the factory injects the settings, so
        // both must be bound before a controller is made.
        container.BindInstance(videoAdSystem);
        container.BindInstance(appLovinMaxSettings);
        container.Bind<IAdProviderControllerFactory>().To<AppLovinMaxAdProviderControllerFactory>();
        container.Install<VideoAdRewardedEventsServiceInstaller>();
        container.Install<VideoAdInterstitialEventsServiceInstaller>();
        container.Install<VideoAdBannerEventsServiceInstaller>();
        container.Bind<AdRevenueEventsService>();
    }

private:
    // Both references are handed to the container as they stand, so they must be set before
    // InstallBindings runs.
    Ref<VideoAdSystem> videoAdSystem;
    Ref<AppLovinMaxSettings> appLovinMaxSettings;
};

DESCRIBE(DIVideoAdInstaller) {
    FIELDS(videoAdSystem, appLovinMaxSettings);
}

} // namespace game
