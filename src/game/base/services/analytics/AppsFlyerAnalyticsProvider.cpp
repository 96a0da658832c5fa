/*
 * Turns analytics records into calls on the attribution kit, and passes the kit's install data to
 * the campaign service. SendEvent asks the settings whether reporting is on, refreshes the player
 * summary in the kit, and then matches the record in two steps, one for money and one for what the
 * player does. Kinds that neither step knows are dropped. Setting up the kit and starting it are
 * separate calls, each guarded by its own flag, so the kit can be ready before it begins to
 * report.
 */
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"

#include "engine/core/locale/Format.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "game/base/services/analytics/IAppsFlyerTestAbCampaignService.h"

namespace game {

using platform::AttributionKit;
using platform::KitValues;

namespace {

// Logs a missing collector and returns the flag unchanged, so that calls can be chained with &&.
// The kind is used twice in the text: "Progress" yields both IAppsFlyerProgressCollector and
// SetProgressCollector.
bool IsProvided(bool isThere, const char* kind) {
    if (!isThere) {
        Log::Error(
            fmt::format("FATAL ERROR: No IAppsFlyer{0}Collector provided, use Set{0}Collector or inject it.", kind));
    }
    return isThere;
}

} // namespace

DESCRIBE(AppsFlyerSettings) {
    FIELDS(AppKey, AndroidId, AppleId);
}

DESCRIBE(AppsFlyerCallbackReceiver) {
    INJECT(_campaignService);
}

void AppsFlyerCallbackReceiver::OnConversionDataSuccess(const std::string& conversionData) {
    AttributionKit::LogCallback("didReceiveConversionData", conversionData);
    // The data must be stored before the next call, which asks the service to send it.
    _campaignService->SetConversionData(AttributionKit::ParseCallbackData(conversionData));
    _campaignService->TrySendCampaignData();
}

// A failure is only logged; the campaign service is not told.
void AppsFlyerCallbackReceiver::OnConversionDataFail(const std::string& error) {
    AttributionKit::LogCallback("didReceiveConversionDataWithError", error);
    Log::Info("**************************    APPS FLYER CONVERSION DATA FAILED    *****************************");
}

void AppsFlyerCallbackReceiver::OnAppOpenAttribution(const std::string& attributionData) {
    AttributionKit::LogCallback("onAppOpenAttribution", attributionData);
}

void AppsFlyerCallbackReceiver::OnAppOpenAttributionFailure(const std::string& error) {
    AttributionKit::LogCallback("onAppOpenAttributionFailure", error);
}

DESCRIBE(AppsFlyerAnalyticsProvider) {
    INJECT(_appsFlyerSettings, _callbackReceiver, _analyticsSettings, _gameSettings, _staticModel);
    INJECT_OPTIONAL(_playerTagCollector, _progressCollector, _statisticsCollector);
}

// The country and continent play no part here; the Android id is what matters.
void AppsFlyerAnalyticsProvider::Initialize(const std::string& country, const std::string& continent) {
    InitializeKit("Android", _appsFlyerSettings->AndroidId);
}

void AppsFlyerAnalyticsProvider::InitializeForIos() {
    InitializeKit("iOS", _appsFlyerSettings->AppleId);
}

void AppsFlyerAnalyticsProvider::InitializeKit(const std::string& platformName, const std::string& appId) {
    // The exchange sets the flag and returns its old value, so the first call goes on and later
    // ones leave. Android and iOS share the flag: whichever comes first decides the app id for the
    // whole run.
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    Log::Info(fmt::format("#AppsFlyer# Initializing for {}.", platformName));
    AttributionKit::Initialize(_appsFlyerSettings->AppKey, appId, *_callbackReceiver);
    AttributionKit::EnableConsentDataCollection();
    Log::Info("#AppsFlyer# Initialization done.");
}

// Does not look at whether the kit was initialized, so the caller must do that first.
void AppsFlyerAnalyticsProvider::StartSdk() {
    if (!std::exchange(_isStarted, true)) {
        AttributionKit::Start();
    }
}

void AppsFlyerAnalyticsProvider::EnableDebug() {
    Debug::Log("#AppsFlyer# Enabling debug for AppsFlyer.");
    AttributionKit::EnableDebug();
}

void AppsFlyerAnalyticsProvider::SetUserId(const std::string& userId) {
    Debug::Log("#AppsFlyer# Setting user ID as " + userId);
    AttributionKit::SetCustomerUserId(userId);
}

void AppsFlyerAnalyticsProvider::SetCurrencyCode(const std::string& currencyCode) {
    Debug::Log("#AppsFlyer# Setting currency code as " + currencyCode);
    AttributionKit::SetCurrencyCode(currencyCode);
}

std::string AppsFlyerAnalyticsProvider::GetAppsFlyerId() const {
    return AttributionKit::InstallationId();
}

// The result says nothing about delivery: it is true also when reporting is off or the kind is
// unknown.
bool AppsFlyerAnalyticsProvider::SendEvent(const IEvent& event) {
    if (_analyticsSettings->AreAnalyticsEnabled()) {
        // Comes before the event, so that the kit already holds the current summary when the event
        // is sent.
        SendAdditionalPlayerData();
        SendEconomyEvent(event);
        SendPlayerEvent(event);
    }
    return true;
}

// Tests the kinds that concern money. No kind is tested both here and in SendPlayerEvent, so
// calling the two in turn does not report a record twice.
void AppsFlyerAnalyticsProvider::SendEconomyEvent(const IEvent& event) const {
    if (const auto* purchase = event.As<BusinessEvent>()) {
        // Goes to the kit directly, so a purchase does not carry the version that SendWithVersion
        // adds. One record stands for one item, hence the fixed quantity.
        AttributionKit::SendEvent("af_purchase", {{"af_content_type", purchase->ItemType},
                                                  {"af_content_id", purchase->ItemId},
                                                  {"af_currency", purchase->Currency},
                                                  {"af_quantity", "1"},
                                                  {"af_revenue", ToText(purchase->Price)}});
    } else if (const auto* resource = event.As<ResourceEvent>(); resource && IsPremiumSpend(*resource)) {
        // Gains, and spending of ordinary resources, fail the condition above, match nothing
        // further and are not reported.
        SendWithVersion("af_spent_credits", {{"af_price", std::to_string(resource->ResourceAmount)},
                                             {"af_content_type", resource->ItemType},
                                             {"af_content_id", resource->ItemId}});
    } else if (const auto* ad = event.As<ImpressionDataAdEvent>()) {
        // The event takes its name from the record. The invariant culture keeps the decimal
        // separator a dot on devices in every language, so the revenue stays readable as a number.
        SendWithVersion(ad->Name, {{"af_currency", ad->Currency},
                                   {"af_revenue", FormatNumber(ad->Value, "0.#####", Culture::Invariant())},
                                   {"Precision", ad->Precision},
                                   {"AdNetwork", ad->AdNetwork},
                                   {"Country", ad->Country}});
    }
}

void AppsFlyerAnalyticsProvider::SendPlayerEvent(const IEvent& event) const {
    // Classes derived from DesignEvent match here too, since As follows inheritance.
    if (const auto* design = event.As<DesignEvent>()) {
        SendWithVersion(ToDashSeparated(design->Name));
    } else if (const auto* level = event.As<LevelAchievedEvent>()) {
        SendWithVersion("af_level_achieved",
                        {{"af_level", std::to_string(level->level)}, {"af_score", std::to_string(level->score)}});
    } else if (event.As<CompleteRegistrationEvent>()) {
        SendWithVersion("af_complete_registration");
    } else if (const auto* tutorial = event.As<TutorialCompletionEvent>()) {
        SendWithVersion("af_tutorial_completion", {{"af_success", tutorial->success ? "True" : "False"},
                                                   {"af_content_id", tutorial->tutorialId}});
    } else if (const auto* rating = event.As<RateEvent>()) {
        SendWithVersion("af_rate", {{"af_rating_value", ToText(rating->ratingValue)},
                                    {"af_content_type", rating->contentType},
                                    {"af_content_id", rating->contentId},
                                    {"af_max_rating_value", ToText(rating->maxRatingValue)}});
    } else if (const auto* achievement = event.As<AchievementUnlockedEvent>()) {
        SendWithVersion("af_achievement_unlocked", {{"af_description", achievement->description}});
    } else if (const auto* share = event.As<SocialShareEvent>()) {
        SendWithVersion("af_share", {{"af_description", share->description}});
    } else if (const auto* invite = event.As<SocialInviteEvent>()) {
        SendWithVersion("af_invite", {{"af_description", invite->description}});
    } else if (event.As<LoginEvent>()) {
        SendWithVersion("af_login");
    } else if (event.As<OpenedFromPushNotificationEvent>()) {
        SendWithVersion("af_opened_from_push_notification");
    }
}

// The values are taken by value, so adding the version does not touch the caller's map. Calls
// without values start from an empty one.
void AppsFlyerAnalyticsProvider::SendWithVersion(const std::string& name, KitValues values) const {
    // The format keeps at least one decimal and at most three: 2 becomes "2.0" and 1.25 stays
    // "1.25".
    values.Add("af_param_1", FormatNumber(_gameSettings->APP_VERSION, "0.0##", Culture::Invariant()));
    AttributionKit::SendEvent(name, values);
}

// True for spending, not gaining, a resource that the static model marks as premium. The Contains
// test must stay ahead of GetResource, so that only a known resource type is looked up.
bool AppsFlyerAnalyticsProvider::IsPremiumSpend(const ResourceEvent& event) const {
    return event.OperationType == ResourceEvent::EType::Substraction &&
           _staticModel->Resources().Contains(event.ResourceType) &&
           _staticModel->GetResource(event.ResourceType)->premium;
}

void AppsFlyerAnalyticsProvider::SendAdditionalPlayerData() {
    // Without all three collectors the summary in the kit is left as it was, and the event that
    // led here is still sent.
    if (!HasCollectors()) {
        return;
    }
    const KitValues data = CollectPlayerData();
    Debug::Log("#AppsFlyer# Setting additional data as:");
    for (const auto& [key, value] : data) {
        Debug::LogFormat("#AppsFlyer# {}={}", key, value.AsText());
    }
    AttributionKit::SetAdditionalData(data);
}

// The chain stops at the first missing collector, so only that one is logged, even when several
// are absent. The error is repeated with each event until it is set.
bool AppsFlyerAnalyticsProvider::HasCollectors() const {
    return IsProvided(bool(_playerTagCollector), "PlayerTag") && IsProvided(bool(_progressCollector), "Progress") &&
           IsProvided(bool(_statisticsCollector), "Statistics");
}

// Requires all three collectors, which HasCollectors has checked. The keys are what the service
// receives, so renaming one splits its data into an old and a new series. Numbers are turned into
// text first.
KitValues AppsFlyerAnalyticsProvider::CollectPlayerData() const {
    const IAppsFlyerStatisticsCollector& statistics = *_statisticsCollector;
    return {{"player_tag_1", _playerTagCollector->GetPlayerTag1()},
            {"player_tag_2", _playerTagCollector->GetPlayerTag2()},
            {"player_tag_3", _playerTagCollector->GetPlayerTag3()},
            {"player_tag_4", _playerTagCollector->GetPlayerTag4()},
            {"current_goal", _progressCollector->GetCurrentGoal()},
            {"first_version", ToText(statistics.GetFirstVersion())},
            {"total_purchases", std::to_string(statistics.GetTotalPurchases())},
            {"sessions", std::to_string(statistics.GetTotalSessions())},
            {"bought_gems", std::to_string(statistics.GetBoughtGems())},
            {"earned_gems", std::to_string(statistics.GetEarnedGems())},
            {"spent_gems", std::to_string(statistics.GetSpentGems())},
            {"ads_viewed", std::to_string(statistics.GetAdsViewed())},
            {"total_usd", ToText(statistics.GetTotalUsd())}};
}

} // namespace game
