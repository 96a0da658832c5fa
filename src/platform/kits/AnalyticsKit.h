#pragma once

#include "engine/core/Map.h"

#include <optional>
#include <string>

namespace platform {

/// The analytics service's kit.
class AnalyticsKit {
public:
    static void LogEvent(const std::string& name, const engine::Map<std::string, std::string>& parameters = {});
};

} // namespace platform
