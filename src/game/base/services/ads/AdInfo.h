#pragma once

#include "game/Game.h"
#include "platform/kits/AdKit.h"

namespace game {

/// The ad that a notification is about.
struct AdInfo {
    static AdInfo From(const std::optional<platform::AdDetails>& details);

    std::string ToString() const;

    std::string AdProviderId;
    std::string AdUnitIdentifier;
    std::string AdType;
    std::string AdFormat;
    std::string NetworkName;
    std::string NetworkPlacement;
    std::string Placement;
    std::string CreativeIdentifier;
    double Revenue = 0; ///< In US dollars.
    std::string RevenuePrecision;
    int64_t LatencyMillis = 0;
    std::string DspName;
    bool IgnoreForAnalytics = false; ///< The kit has told nothing about the ad.
};

/// Why an ad did not load or appear.
struct AdErrorInfo {
    static AdErrorInfo From(const platform::AdFailure& failure);

    std::string AdProviderId;
    int Code = 0;
    std::string Message;
    int MediatedNetworkErrorCode = 0;
    std::string MediatedNetworkErrorMessage;
    std::string AdLoadFailureInfo;
    int64_t LatencyMillis = 0;
};

} // namespace game
