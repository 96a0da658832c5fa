#pragma once

#include "engine/core/Map.h"

#include <optional>
#include <string>

namespace platform {

/// The attribution service's kit.
class AttributionKit {
public:
    static void SendEvent(const std::string& name, const engine::Map<std::string, std::string>& values = {});
};

} // namespace platform
