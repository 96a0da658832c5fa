#pragma once

#include "engine/core/Map.h"

#include <optional>
#include <string>

namespace platform {

/// The social network's kit.
class SocialKit {
public:
    static void LogAppEvent(const std::string& name, std::optional<float> valueToSum,
                            const engine::Map<std::string, std::string>& parameters);
};

} // namespace platform
