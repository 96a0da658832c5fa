/*
 * Checks the rules that ad networks share before a request reaches the network itself.
 * ShowInterstitial and ShowBanner read the server's variables and either refuse, calling back with
 * false, or hand over to the network's own Internal method. Interstitials also depend on the time
 * of the last video, which the ad system keeps.
 */
#include "game/base/services/video/VideoAdProvider.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

namespace {

constexpr float BannerHeight = 170;

} // namespace

DESCRIBE(VideoAdProvider) {
    INJECT(_gameDynamicModel, _videoAdSystem, _timeController);
}

bool VideoAdProvider::ShowInterstitial(const std::string& context, const Action<bool>& onInterstitialShown) {
    // Both times come from the server's clock, so a changed device clock does not shorten the
    // wait.
    const int secondsSinceLastAd = _timeController->GetServerTimestamp() - _videoAdSystem->LastVideoWatchedTimestamp();
    const int leastSeconds =
        Variable(VideoAdsConstants::MIN_TIME_SINCE_VIDEO_FOR_INTERSTITIAL, DEFAULT_MIN_INTERSTITIAL_TIME);
    // With a spacing of 45, a request after 44 seconds is refused and one after 45 goes on.
    if (!IsInterstitialEnabled() || secondsSinceLastAd < leastSeconds) {
        onInterstitialShown(false);
        return false;
    }
    return ShowInterstitialInternal(context, onInterstitialShown);
}

bool VideoAdProvider::ShowBanner(const std::string& context, EBannerPosition position,
                                 const Action<bool>& onBannerShown) {
    if (!IsBannerEnabled()) {
        onBannerShown(false);
        return false;
    }
    return ShowBannerInternal(context, position, onBannerShown);
}

float VideoAdProvider::GetCurrentBannerHeight() const {
    // Gives 0 unless a banner is both enabled and showing.
    return IsBannerEnabled() && IsShowingAd(EAdType::Banner) ? GetCurrentBannerHeightInternal() : 0;
}

bool VideoAdProvider::IsBannerEnabled() const {
    // The variable is a number used as a switch: 0 is off and anything else is on.
    return Variable(VideoAdsConstants::SHOW_BANNER_KEY, DEFAULT_BANNER_ENABLED) != 0;
}

bool VideoAdProvider::IsInterstitialEnabled() const {
    return Variable(VideoAdsConstants::SHOW_INTERSTITIAL_KEY, DEFAULT_INTERSTITIAL_ENABLED) != 0;
}

float VideoAdProvider::GetCurrentBannerHeightInternal() const {
    return BannerHeight;
}

int VideoAdProvider::Variable(const std::string& name, int defaultValue) const {
    return static_cast<int>(_gameDynamicModel->GetVariableLong(name, defaultValue));
}

} // namespace game
