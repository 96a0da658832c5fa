#pragma once

#include <string>

namespace game {

/// Tells the analytics and attribution kits of an event, once for each installation.
void ReportFirstUse(const std::string& eventName);

} // namespace game
