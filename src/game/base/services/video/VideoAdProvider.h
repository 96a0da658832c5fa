/*
 * Puts the shared advertising rules in front of each network's own code. Callers use the public
 * ShowInterstitial and ShowBanner, which check the rules and then call the protected Internal
 * methods that a network implements. The switches and the banner height are virtual, so a network
 * can replace them.
 */
#pragma once

#include "game/base/services/video/IVideoAdProvider.h"

namespace game {

class IGameDynamicModel;
class ServerTimeController;
class VideoAdSystem;

/// The rules that every ad network keeps: the server switches banners and interstitials, and spaces the latter.
class VideoAdProvider : public Component, public IVideoAdProvider {
public:
    static constexpr int DEFAULT_MIN_INTERSTITIAL_TIME = 45; ///< In seconds.
    // With 0 as the default, interstitials stay off until the server sets the variable.
    static constexpr int DEFAULT_INTERSTITIAL_ENABLED = 0;
    static constexpr int DEFAULT_BANNER_ENABLED = 0;

    static void Describe(Type<VideoAdProvider>& type);

    EProvider AdProvider() const override { return _adProvider; }
    // The ad system calls this before Initialize, so the id is there when the network starts.
    virtual void SetUserId(const std::string& userId) = 0;

    // A refusal calls back with false.
    bool ShowInterstitial(const std::string& context, const Action<bool>& onInterstitialShown) override;
    bool ShowBanner(const std::string& context, EBannerPosition position, const Action<bool>& onBannerShown) override;

    // Final, so that a hidden banner gives 0 for each network; a different height goes into
    // GetCurrentBannerHeightInternal.
    float GetCurrentBannerHeight() const final;

protected:
    virtual bool ShowInterstitialInternal(const std::string& context, const Action<bool>& onInterstitialShown) = 0;
    virtual bool ShowBannerInternal(const std::string& context, EBannerPosition position,
                                    const Action<bool>& onBannerShown) = 0;
    virtual bool IsBannerEnabled() const;
    virtual bool IsInterstitialEnabled() const;
    virtual float GetCurrentBannerHeightInternal() const;

    // The ad system compares this with the server's order, so a network has to set it to be found
    // by name.
    EProvider _adProvider = EProvider::None;

private:
    int Variable(const std::string& name, int defaultValue) const;

    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<ServerTimeController> _timeController;
};

} // namespace game
