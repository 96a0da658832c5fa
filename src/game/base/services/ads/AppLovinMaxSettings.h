/*
 * Holds the ad unit ids by format and platform with the default banner position; the controller
 * factory and the provider read the ids through the three accessors.
 */
#pragma once

#include "game/base/services/video/IVideoAdProvider.h"

namespace game {

/// The game's ad units at the mediation.
class AppLovinMaxSettings : public virtual Object {
public:
    static void Describe(Type<AppLovinMaxSettings>& type);

    // The three accessors give references into this object, so a caller that outlives it needs a
    // copy.
    const std::string& RewardVideoAdUnitId() const { return androidRewardAdUnitId; }
    const std::string& InterstitialAdUnitId() const { return androidInterstitialAdUnitId; }
    const std::string& BannerAdUnitId() const { return androidBannerAdUnitId; }

    std::string sdkKey;
    std::string androidRewardAdUnitId;
    std::string iosRewardAdUnitId;
    std::string androidInterstitialAdUnitId;
    std::string iosInterstitialAdUnitId;
    std::string androidBannerAdUnitId;
    std::string iosBannerAdUnitId;
    EBannerPosition defaultBannerPosition = EBannerPosition::BOTTOM;
};

} // namespace game
