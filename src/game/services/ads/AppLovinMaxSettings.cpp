/*
 * Names the ad settings for the type description: the SDK key, a reward, interstitial and banner
 * unit for each of Android and iOS, and the default banner position.
 */
#include "game/services/ads/AppLovinMaxSettings.h"

namespace game::services {

DESCRIBE(AppLovinMaxSettings) {
    FIELDS(sdkKey, androidRewardAdUnitId, iosRewardAdUnitId, androidInterstitialAdUnitId, iosInterstitialAdUnitId,
           androidBannerAdUnitId, iosBannerAdUnitId, defaultBannerPosition);
}

} // namespace game::services
