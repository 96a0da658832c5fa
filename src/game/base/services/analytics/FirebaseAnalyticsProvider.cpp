/*
 * Passes selected design events to the analytics kit and sets the player's consent there. An
 * event's metric, found in its name or first category, becomes the reported name, and the
 * remaining texts become numbered parameters. Initialize must run before SendEvent accepts
 * anything, while SetUserId does not depend on it.
 */
#include "game/base/services/analytics/FirebaseAnalyticsProvider.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/consent/AnalyticsConsentRegionCheck.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/CloudServices.h"
#include "platform/kits/ConsentKit.h"

namespace game {

using platform::AnalyticsKit;
using platform::ConsentKit;
using platform::KitValues;

namespace {

constexpr const char* UserIdCrashKey = "UserId";

std::optional<std::string> FindMetric(const DesignEvent& event) {
    if (event.Categories.IsEmpty()) {
        return std::nullopt;
    }
    for (const char* metric : FirebaseAnalyticsProvider::AVAILABLE_METRICS_TO_SEND) {
        // The order of the list decides when two metrics fit: category "SHOP" with the name
        // "Progress" is reported as "Progress".
        if (event.Name == metric || event.Categories.First() == metric) {
            return metric;
        }
    }
    return std::nullopt;
}

Json WholeNumber(float number) {
    return static_cast<double>(Round(number));
}

KitValues ParametersOf(const DesignEvent& event, const std::string& metric) {
    List<std::string> texts = event.Categories;
    // A name that is not the metric means that the first category was, so that category is dropped
    // to avoid repeating it. FindMetric has made sure that there is one.
    if (const bool isNamedAfterCategory = event.Name != metric; isNamedAfterCategory) {
        texts.RemoveAt(0);
    }
    if (!event.Name.empty()) {
        texts.Add(event.Name);
    }

    KitValues parameters;
    for (const std::string& text : texts) {
        const std::optional<float> number = ParseFloat(text);
        // Numbering starts at 1. Categories "SHOP" and "gems" with the name "12.6" give param_1
        // "gems" and param_2 13, as texts that parse as numbers are sent rounded.
        parameters.Add(fmt::format("param_{0}", parameters.Count() + 1), number ? WholeNumber(*number) : Json(text));
    }
    // Zero is reported, but a negative value is left out.
    if (event.Value && *event.Value >= 0) {
        parameters.Add("value", WholeNumber(*event.Value));
    }
    return parameters;
}

bool SendDesignEvent(const DesignEvent& event) {
    const std::optional<std::string> metric = FindMetric(event);
    if (!metric) {
        return false;
    }
    try {
        AnalyticsKit::LogEvent(*metric, ParametersOf(event, *metric));
    } catch (const std::exception& error) {
        Debug::LogErrorFormat("ERROR Firebase sending design event: {}", error.what());
    }
    // A failure in the kit still counts as accepted, because the event did belong to a metric.
    return true;
}

} // namespace

/// An answer of the player's counts wherever the look-up places him.
void FirebaseAnalyticsProvider::Initialize(const std::string& country, const std::string& continent) {
    // Set before the early return below, so events are accepted even where no consent has to be
    // written.
    _isInitialized = true;
    const ConsentKit::Status status = ConsentKit::Default().GetStatus();
    const bool wasAsked = status == ConsentKit::Status::Required || status == ConsentKit::Status::Obtained;
    if (!wasAsked && !AnalyticsConsentRegionCheck::CountryRequireConsent(country, continent)) {
        return;
    }
    // A status that is still Required, or unanswered in a region that needs consent, denies all
    // purposes.
    const bool isGranted = status == ConsentKit::Status::Obtained;
    for (const AnalyticsKit::Consent purpose : EnumValues<AnalyticsKit::Consent>()) {
        AnalyticsKit::SetConsent(purpose, isGranted);
    }
}

void FirebaseAnalyticsProvider::SetUserId(const std::string& userId) {
    platform::CloudServices::Default().SetCrashKey(UserIdCrashKey, userId);
}

bool FirebaseAnalyticsProvider::SendEvent(const IEvent& event) {
    if (!_isInitialized) {
        return false;
    }
    const auto* design = event.As<DesignEvent>();
    // Other kinds of event are accepted without being sent.
    return !design || SendDesignEvent(*design);
}

} // namespace game
