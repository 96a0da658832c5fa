/*
 * Maps game events onto the event analytics kit's own kinds: business, resource, error,
 * progression and design. SendEvent picks the kind, and the helpers above it reshape names, prices
 * and messages before the kit sees them. Videos and milestones have no kind of their own and
 * travel as design events, whose ids are joined with colons. Initialize adjusts the kit's currency
 * list, using the same letter filter that resource events pass through.
 */
#include "game/base/services/analytics/GameAnalyticsProvider.h"

#include "game/base/services/analytics/AnalyticsEventNames.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "platform/kits/EventAnalyticsKit.h"

namespace game {

using Kit = platform::EventAnalyticsKit;

namespace {

constexpr float CentsPerUnit = 100;
constexpr float LostCents = 0.05f; ///< A `float` holds many a price as a little less than it is.
constexpr size_t LongestMessage = 8192;

std::string LettersOf(std::string text) {
    // Compares with plain ASCII ranges, so digits, signs and accented letters go whatever the
    // locale: "gem_2" becomes "gem".
    std::erase_if(text, [](char sign) { return !(sign >= 'a' && sign <= 'z') && !(sign >= 'A' && sign <= 'Z'); });
    return text;
}

std::string EventId(List<std::string> categories, const std::string& name) {
    categories.Add(name);
    return Join(categories, ":");
}

void SendBusiness(const BusinessEvent& event) {
    Kit::SendBusiness({.currency = event.Currency,
                       .cents = FloorToInt(event.Price * CentsPerUnit + LostCents),
                       .itemType = event.ItemType,
                       .itemId = Replace(Replace(event.ItemId, " ", ""), "&", "And"),
                       .cartType = event.Screen,
                       .receipt = event.Receipt,
                       .signature = event.Signature});
}

void SendResource(const ResourceEvent& event) {
    const Kit::Flow flow = event.OperationType == ResourceEvent::EType::Addition ? Kit::Flow::Source : Kit::Flow::Sink;
    Kit::SendResource(flow, LettersOf(event.ResourceType), event.ResourceAmount, event.ItemType, event.ItemId);
}

Kit::Severity SeverityOf(const ErrorEvent& event) {
    switch (event.Severity) {
    case ErrorEvent::ESeverity::Info:
        return Kit::Severity::Info;
    case ErrorEvent::ESeverity::Warning:
        return Kit::Severity::Warning;
    case ErrorEvent::ESeverity::Critical:
        return Kit::Severity::Critical;
    case ErrorEvent::ESeverity::Debug:
        return Kit::Severity::Debug;
    // Takes the plain error severity and any value not listed above.
    default:
        return Kit::Severity::Error;
    }
}

/// Cuts between two characters, never inside one.
std::string Shortened(const std::string& message) {
    if (message.size() <= LongestMessage) {
        return message;
    }
    const auto isContinuationByte = [](char byte) { return (byte & 0xC0) == 0x80; };
    // Looks at the first byte to be left out. If a three-byte character fills positions 8190 to
    // 8192, the byte at 8191 continues it, so the length steps back to 8190 and the whole
    // character is dropped.
    size_t length = LongestMessage - 1;
    while (length > 0 && isContinuationByte(message[length])) {
        --length;
    }
    return message.substr(0, length);
}

void SendVideoAd(const VideoAdEvent& event) {
    using enum VideoAdEvent::VIDEO_AD_EVENT_ACTION;
    const std::string action = EnumName(event.action);
    // A watched video needs two reports: a design event whose id also names the ad provider, and
    // the reward itself.
    if (event.action == Saw) {
        Kit::SendDesign(EventId({action, event.adProvider, event.zone}, event.Name));
        Kit::SendVideoRewardReceived(event.adProvider, event.zone);
        return;
    }
    // These three actions are grouped under "Statistics" in place of the zone, as in
    // "NoVideos:Statistics:name".
    const bool isStatistic = event.action == Available || event.action == NoVideos || event.action == MaxVideos;
    Kit::SendDesign(EventId({action, isStatistic ? "Statistics" : event.zone}, event.Name));
}

bool SendProgress(const ProgressEvent& event) {
    using enum ProgressEvent::EStatus;
    if (event.status == Unknown) {
        return false;
    }
    List<std::string> place{event.world};
    // A phase brings the level's text along even when the event has no level, because the phase
    // must stay in third place.
    if (event.HasLevel() || event.HasPhase()) {
        place.Add(event.level);
    }
    if (event.HasPhase()) {
        place.Add(event.phase);
    }
    // Once Unknown is excluded, whatever is neither Start nor Fail is reported as complete.
    const Kit::Progress ending = event.status == Fail ? Kit::Progress::Fail : Kit::Progress::Complete;
    Kit::SendProgression(event.status == Start ? Kit::Progress::Start : ending, place, event.score);
    return true;
}

} // namespace

DESCRIBE(GameAnalyticsProvider) {
    INJECT(_settings);
}

void GameAnalyticsProvider::Initialize(const std::string& country, const std::string& continent) {
    Kit::FollowAdImpressions();
    // The loop holds references, so it edits the kit's own list. A currency without a single
    // letter is blanked but keeps its slot; the others stay unchanged.
    for (std::string& currency : Kit::ResourceCurrencies()) {
        if (LettersOf(currency).empty()) {
            currency.clear();
        }
    }
}

bool GameAnalyticsProvider::SendEvent(const IEvent& event) {
    if (!_settings->AreAnalyticsEnabled()) {
        // True means that the caller has nothing to worry about, not that something was sent.
        return true;
    }
    if (const auto* design = event.As<DesignEvent>()) {
        Kit::SendDesign(EventId(design->Categories, design->Name), design->Value);
    } else if (const auto* business = event.As<BusinessEvent>()) {
        SendBusiness(*business);
    } else if (const auto* resource = event.As<ResourceEvent>()) {
        SendResource(*resource);
    } else if (const auto* error = event.As<ErrorEvent>()) {
        Kit::SendError(SeverityOf(*error), Shortened(error->Message));
    } else if (const auto* video = event.As<VideoAdEvent>()) {
        SendVideoAd(*video);
    } else if (const auto* progress = event.As<ProgressEvent>()) {
        return SendProgress(*progress);
    } else if (const auto* milestone = event.As<MilestoneEvent>()) {
        Kit::SendDesign(EventId(milestone->categories, milestone->name), milestone->value);
    }
    return true;
}

REGISTER(GameAnalyticsInitializer);

// TaskInitAnalytics calls the same kit's Initialize, so a run can reach it from either place.
void GameAnalyticsInitializer::OnStart() {
    Kit::Initialize();
}

} // namespace game
