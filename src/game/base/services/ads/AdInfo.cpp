/*
 * Converts the ad kit's records into the game's own, so that the handlers of the ad controllers
 * take the game's types. AppLovinAdProviderController::On calls the matching From function on each
 * notification, just before it runs the handler.
 */
#include "game/base/services/ads/AdInfo.h"

#include "game/base/services/video/IVideoAdProvider.h"

namespace game {

AdInfo AdInfo::From(const std::optional<platform::AdDetails>& details) {
    // Without details only the provider is filled in. The flag makes the revenue service drop the
    // ad, where it would otherwise report earnings of 0.
    if (!details) {
        return {.AdProviderId = VideoAdsConstants::AD_PROVIDER_ID, .IgnoreForAnalytics = true};
    }
    // Designated initializers must follow the order in which AdInfo declares its fields. AdType is
    // not set and stays empty.
    return {.AdProviderId = VideoAdsConstants::AD_PROVIDER_ID,
            .AdUnitIdentifier = details->unitId,
            .AdFormat = details->format,
            .NetworkName = details->networkName,
            .NetworkPlacement = details->networkPlacement,
            .Placement = details->placement,
            .CreativeIdentifier = details->creativeId,
            .Revenue = details->revenue,
            .RevenuePrecision = details->revenuePrecision,
            .LatencyMillis = details->latencyMilliseconds,
            .DspName = details->demandPlatform};
}

std::string AdInfo::ToString() const {
    // Provider, AdType and IgnoreForAnalytics are left out, so a record made without details
    // prints as blanks and zeros.
    return fmt::format("[AdInfo adUnitIdentifier: {}, adFormat: {}, networkName: {}, networkPlacement: {}, "
                       "creativeIdentifier: {}, placement: {}, REVENUE: {}, REVENUE_PRECISION: {}, latency: {}, "
                       "dspName: {}]",
                       AdUnitIdentifier, AdFormat, NetworkName, NetworkPlacement, CreativeIdentifier, Placement,
                       ToText(Revenue), RevenuePrecision, LatencyMillis, DspName);
}

AdErrorInfo AdErrorInfo::From(const platform::AdFailure& failure) {
    return {.AdProviderId = EnumName(EProvider::AppLovinMax),
            .Code = failure.code,
            .Message = failure.message,
            .MediatedNetworkErrorCode = failure.networkCode,
            .MediatedNetworkErrorMessage = failure.networkMessage,
            .AdLoadFailureInfo = failure.loadFailureInfo,
            .LatencyMillis = failure.latencyMilliseconds};
}

} // namespace game
