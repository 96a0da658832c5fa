/*
 * Turns analytics events into readable log lines. SendEvent finds the kind of an event by trying
 * one type after another, and leaves the kinds with optional parts to the LineOf overloads.
 * Nothing is stored between calls, so events can be logged before Initialize.
 */
#include "game/base/services/analytics/EditorAnalyticsProvider.h"

#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/analytics/AnalyticsEventNames.h"
#include "game/base/services/consent/AnalyticsConsentRegionCheck.h"

namespace game {

namespace {

std::string LineOf(const DesignEvent& event) {
    // Works on a copy, because the name is appended to the path and the event must stay as it is.
    // Categories "Shop" and "Gems" with the name "Open" give "Shop/Gems/Open", followed by one
    // line for each parameter and a last line for the value, if there is one.
    List<std::string> path = event.Categories;
    path.Add(event.Name);
    std::string line = "#Analytics# Design -> " + Join(path, "/");
    for (const auto& [key, value] : event.Parameters) {
        line += "\n" + key + ":" + value;
    }
    return event.Value ? line + "\n" + ToText(*event.Value) : line;
}

std::string LineOf(const ProgressEvent& event) {
    std::string line = Format("#Analytics# Progress -> {0} - {1}", event.status, event.world);
    // Level and phase are tested separately: world "W1" with level "3" and phase "2" reads
    // "W1/3/2", and without a level it reads "W1/2".
    if (event.HasLevel()) {
        line += "/" + event.level;
    }
    if (event.HasPhase()) {
        line += "/" + event.phase;
    }
    return line + " with score " + FormatNumber(event.score, "N0");
}

} // namespace

void EditorAnalyticsProvider::Initialize(const std::string& country, const std::string& continent) {
    // The verdict is only written down here; no consent is set and later events are not affected.
    const char* verdict = AnalyticsConsentRegionCheck::CountryRequireConsent(country, continent)
                              ? "#geoip# Detected required consent beacuse the player is in "
                              : "#geoip# Player DO NOT require consent beacuse they are in ";
    Log::Info(fmt::format("{}{} ({})", verdict, country, continent));
}

bool EditorAnalyticsProvider::SendEvent(const IEvent& event) {
    if (const auto* design = event.As<DesignEvent>()) {
        Debug::Log(LineOf(*design));
    } else if (const auto* resource = event.As<ResourceEvent>()) {
        Debug::LogFormat("#Analytics# Resource -> {0}{1} {2} in {3} ({4})",
                         resource->OperationType == ResourceEvent::EType::Addition ? "+" : "-",
                         resource->ResourceAmount, resource->ResourceType, resource->ItemId, resource->ItemType);
    } else if (const auto* video = event.As<VideoAdEvent>()) {
        Debug::LogFormat("#Analytics# Video -> {0}/{1}/{2}/{3}", EnumName(video->action), video->adProvider,
                         video->zone, video->Name);
    } else if (const auto* error = event.As<ErrorEvent>()) {
        Debug::LogErrorFormat("#Analytics# Error -> {0}: {1}", error->Name, error->Message);
    } else if (const auto* business = event.As<BusinessEvent>()) {
        Debug::LogFormat("#Analytics# Business -> Purchased {0} ({1}) for {2} ", business->ItemId, business->ItemType,
                         business->PriceString);
    } else if (const auto* progress = event.As<ProgressEvent>()) {
        Debug::Log(LineOf(*progress));
    } else {
        // A milestone is accepted without a line in the log; other kinds not handled above are
        // refused.
        return event.As<MilestoneEvent>() != nullptr;
    }
    return true;
}

bool EditorAnalyticsProvider::SendEventToAppsflyer(const IEvent& event) {
    Debug::Log("Sending event to appsflyer...");
    // Reports the event as not accepted, since nothing but the log line comes of it.
    return false;
}

} // namespace game
