/*
 * Writes game events and the kit's settings to the `KitLog`. Events pass through `Send`, which
 * looks at the failing flag first, while set-up calls write directly and are logged even when the
 * kit is failing. The flag and the list of currencies live in one state object obtained through
 * `PerRun`, so the static methods share them.
 */
#include "platform/kits/EventAnalyticsKit.h"

#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "platform/kits/KitLog.h"

namespace platform {

using namespace engine;

namespace {

struct EventAnalyticsKitState {
    List<std::string> resourceCurrencies;
    bool isFailing = false;
};

// A dropped event still leaves a line, but without its name or arguments, so the log shows how
// many were lost and not which.
void Send(std::string_view call, List<Json> arguments) {
    if (PerRun<EventAnalyticsKitState>().isFailing) {
        KitLog::Write("events.Dropped");
        return;
    }
    KitLog::Write(call, std::move(arguments));
}

} // namespace

void EventAnalyticsKit::Initialize() {
    KitLog::Write("events.Initialize");
}

void EventAnalyticsKit::FollowAdImpressions() {
    KitLog::Write("events.FollowAdImpressions");
}

// The caller gets the shared list itself, so changes made through the reference are seen by later
// callers.
List<std::string>& EventAnalyticsKit::ResourceCurrencies() {
    return PerRun<EventAnalyticsKitState>().resourceCurrencies;
}

void EventAnalyticsKit::SetCustomDimension(int number, const std::string& value) {
    KitLog::Write("events.SetCustomDimension", {number, value});
}

void EventAnalyticsKit::SendDesign(const std::string& eventId, std::optional<float> value) {
    List<Json> arguments{eventId};
    // A value of 0 is written as an argument, whereas a missing value leaves the event's id alone
    // in the list.
    if (value) {
        arguments.Add(*value);
    }
    Send("events.SendDesign", arguments);
}

void EventAnalyticsKit::SendBusiness(const Purchase& purchase) {
    // The receipt and its signature prove the purchase, so they stay out of the log.
    Send("events.SendBusiness",
         {purchase.currency, purchase.cents, purchase.itemType, purchase.itemId, purchase.cartType});
}

void EventAnalyticsKit::SendResource(Flow flow, const std::string& currency, int amount, const std::string& itemType,
                                     const std::string& itemId) {
    Send("events.SendResource", {EnumName(flow), currency, amount, itemType, itemId});
}

void EventAnalyticsKit::SendError(Severity severity, const std::string& message) {
    Send("events.SendError", {EnumName(severity), message});
}

void EventAnalyticsKit::SendVideoRewardReceived(const std::string& adKitName, const std::string& placement) {
    Send("events.SendVideoRewardReceived", {adKitName, placement});
}

void EventAnalyticsKit::SendProgression(Progress status, const List<std::string>& place, int score) {
    // The parts become one text: "World1" and "Level2" are logged as "World1:Level2".
    Send("events.SendProgression", {EnumName(status), Join(place, ":"), score});
}

// Takes effect with the next event; lines already written stay.
void EventAnalyticsKit::SetIsFailing(bool isFailing) {
    PerRun<EventAnalyticsKitState>().isFailing = isFailing;
}

} // namespace platform
