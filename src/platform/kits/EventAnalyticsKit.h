#pragma once

#include "engine/core/Enum.h"

namespace platform {

/// The kit that charts a game's own events: design, purchases, resources, progress and errors.
/// The desktop form writes to the `KitLog`.
class EventAnalyticsKit {
public:
    enum class Flow { Source, Sink };
    enum class Severity { Info, Warning, Error, Critical, Debug };
    enum class Progress { Start, Fail, Complete };

    struct Purchase {
        std::string currency;
        int cents = 0;
        std::string itemType;
        std::string itemId;
        std::string cartType;
        std::string receipt;
        std::string signature;
    };

    static void Initialize();

    /// Has the kit pick up the revenue of each ad from the mediation by itself.
    static void FollowAdImpressions();

    /// The currencies that resource events may name.
    static engine::List<std::string>& ResourceCurrencies();

    /// Sets one of the three texts, numbered from 1, by which the service groups its players.
    static void SetCustomDimension(int number, const std::string& value);

    static void SendDesign(const std::string& eventId, std::optional<float> value = {});
    static void SendBusiness(const Purchase& purchase);
    static void SendResource(Flow flow, const std::string& currency, int amount, const std::string& itemType,
                             const std::string& itemId);
    static void SendError(Severity severity, const std::string& message);
    static void SendVideoRewardReceived(const std::string& adKitName, const std::string& placement);

    /// `place` is the world, optionally followed by the level and then by the phase.
    static void SendProgression(Progress status, const engine::List<std::string>& place, int score);

    /// A failing kit drops every event, and its callers cannot tell.
    static void SetIsFailing(bool isFailing);
};
ENUM_NAMES(EventAnalyticsKit::Flow, Source, Sink);
ENUM_NAMES(EventAnalyticsKit::Severity, Info, Warning, Error, Critical, Debug);
ENUM_NAMES(EventAnalyticsKit::Progress, Start, Fail, Complete);

} // namespace platform
