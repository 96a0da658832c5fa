/*
 * Lists the ad settings' fields by name for the type description; a field left out is not
 * described.
 */
#include "game/base/services/ads/AppLovinMaxSettings.h"

namespace game {

DESCRIBE(AppLovinMaxSettings) {
    FIELDS(sdkKey, androidRewardAdUnitId, iosRewardAdUnitId, androidInterstitialAdUnitId, iosInterstitialAdUnitId,
           androidBannerAdUnitId, iosBannerAdUnitId, defaultBannerPosition);
}

} // namespace game
