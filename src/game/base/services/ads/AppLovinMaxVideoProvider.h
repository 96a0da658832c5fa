#pragma once

#include "game/base/services/ads/IAdProviderController.h"
#include "game/base/services/video/VideoAdProvider.h"

namespace game {

class AppLovinMaxSettings;
class UserModel;

/// The provider over the ad mediation. Once its kit is ready it has a controller for each format that is switched on.
class AppLovinMaxVideoProvider : public VideoAdProvider {
public:
    static void Describe(Type<AppLovinMaxVideoProvider>& type);

    void SetUserId(const std::string& userId) override;
    void Initialize() override;
    void Dispose() override;

    bool IsAdAvailable(EAdType type) const override;
    bool IsShowingAd(EAdType type) const override;

    void PreloadVideo(const Action<bool>& onVideoReceived) override;

    /// A refusal does not call back.
    bool ShowVideo(const std::string& context, const Action<bool>& onVideoShown) override;
    void HideBanner() override;

protected:
    bool ShowInterstitialInternal(const std::string& context, const Action<bool>& onInterstitialShown) override;
    bool ShowBannerInternal(const std::string& context, EBannerPosition position,
                            const Action<bool>& onBannerShown) override;

private:
    List<std::string> EnabledAdUnits() const;
    void InitializeInternal();
    void AddController(EAdType type);
    Ref<IBannerProviderController> BannerController() const;

    Inject<UserModel> _userModel;
    Inject<AppLovinMaxSettings> _settings;
    Inject<IAdProviderControllerFactory> _controllersFactory;
    bool _isInitialized = false;
    Map<EAdType, Ref<IAdProviderController>> _providerByType;
};

} // namespace game
