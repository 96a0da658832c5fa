#pragma once

#include "engine/core/Enum.h"
#include "platform/kits/KitLog.h"

namespace platform {

/// The kit of the app's usage statistics. The desktop form writes to the `KitLog`.
class AnalyticsKit {
public:
    enum class Consent { AnalyticsStorage, AdStorage, AdUserData, AdPersonalization };

    /// Throws while the kit is told to fail.
    static void LogEvent(const std::string& name, const KitValues& parameters = {});
    static void SetConsent(Consent purpose, bool isGranted);

    static void SetIsFailing(bool isFailing);
};
ENUM_NAMES(AnalyticsKit::Consent, AnalyticsStorage, AdStorage, AdUserData, AdPersonalization);

} // namespace platform
