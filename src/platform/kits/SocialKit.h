#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Map.h"

#include <optional>
#include <string>

namespace platform {

/// The social network's kit. The desktop form writes what it is told to the log.
class SocialKit {
public:
    /// Calls back in the next frame.
    static void Initialize(const engine::Action<>& onDone);
    static bool IsInitialized();

    /// Reports that the player has opened the app.
    static void ActivateApp();
    static void LogAppEvent(const std::string& name, std::optional<float> valueToSum,
                            const engine::Map<std::string, std::string>& parameters);
};

} // namespace platform
