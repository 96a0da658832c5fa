#pragma once

#include "engine/core/Callback.h"
#include "platform/kits/KitLog.h"

namespace platform {

/// The social network's kit. The desktop form writes to the `KitLog`.
class SocialKit {
public:
    /// Always calls back, in the next frame.
    static void Initialize(const engine::Action<>& onDone);
    static bool IsInitialized();

    /// Reports that the player has opened the app.
    static void ActivateApp();

    // These throw while the kit is told to fail.
    static void LogAppEvent(const std::string& name, std::optional<float> valueToSum = {},
                            const KitValues& parameters = {});
    static void LogPurchase(float price, const std::string& currency, const KitValues& parameters);

    static void SetIsFailing(bool isFailing);
};

} // namespace platform
