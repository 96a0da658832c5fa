/*
 * Tells two outside services what an ad has earned: first the analytics, with two events, then the
 * attribution, with one revenue record. Both take the amount from the same AdInfo and name the
 * same currency, so their figures agree. Ads marked to be ignored are dropped before either
 * report. No state is kept, so a second call for the same ad reports its revenue again.
 */
#include "game/base/services/ads/AdRevenueEventsService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/video/IVideoAdProvider.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/AttributionKit.h"

namespace game {

using platform::AnalyticsKit;
using platform::AttributionKit;

namespace {

// Has to match the unit of AdInfo::Revenue, because the amount is sent as it stands, without
// conversion.
constexpr const char* Currency = "USD";
constexpr const char* OwnMediation = "applovin_max";

// One ad yields both events and each carries the full revenue, so adding up their values would
// count the ad twice.
void ReportToAnalytics(const AdInfo& ad) {
    Debug::Log("#Video# Sending ad_watch event to firebase");
    AnalyticsKit::LogEvent(
        "ad_watch",
        {{"currency", Currency}, {"value", ad.Revenue}, {"source", ad.RevenuePrecision}, {"aclid", ad.NetworkName}});

    Debug::Log("#Video# Sending ad_impression event to firebase");
    AnalyticsKit::LogEvent("ad_impression", {{"ad_platform", ad.AdProviderId},
                                             {"ad_source", ad.NetworkName},
                                             {"ad_unit_name", ad.AdUnitIdentifier},
                                             {"ad_format", ad.AdFormat},
                                             {"currency", Currency},
                                             {"value", ad.Revenue}});
}

void ReportToAttribution(const AdInfo& ad) {
    Debug::Log("#Video# Sending logAdRevenue event to Appsflyer");
    // Only ads with the game's own provider id are reported under OwnMediation; those with another
    // id count as custom mediation.
    const bool isOwnMediation = ad.AdProviderId == VideoAdsConstants::AD_PROVIDER_ID;
    AttributionKit::LogAdRevenue(
        {ad.NetworkName, isOwnMediation ? OwnMediation : AttributionKit::CustomMediation, Currency, ad.Revenue},
        {{"country", "US"}, {"ad_unit", ad.AdUnitIdentifier}, {"ad_type", ad.AdFormat}, {"placement", ad.Placement}});
}

} // namespace

void AdRevenueEventsService::LogRevenueEvents(const AdInfo& ad) const {
    if (ad.IgnoreForAnalytics) {
        return;
    }
    ReportToAnalytics(ad);
    ReportToAttribution(ad);
}

} // namespace game
