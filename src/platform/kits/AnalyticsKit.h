#pragma once

#include "engine/core/Map.h"

#include <optional>
#include <string>

namespace platform {

/// The analytics service's kit.
class AnalyticsKit {
public:
    static void LogEvent(const std::string& name, const engine::Map<std::string, std::string>& parameters = {});

    /// Sets one of the three texts, numbered from 1, by which the service groups its players.
    static void SetCustomDimension(int number, const std::string& value);
};

} // namespace platform
