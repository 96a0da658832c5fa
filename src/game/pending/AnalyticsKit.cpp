/*
 * Takes events and custom dimensions, for analytics and attribution alike, and drops them: nothing
 * is sent, stored or reported back.
 */
#include "platform/kits/AnalyticsKit.h"

#include "platform/kits/AttributionKit.h"

namespace platform {

void AnalyticsKit::LogEvent(const std::string& name, const engine::Map<std::string, std::string>& parameters) {}

void AnalyticsKit::SetCustomDimension(int number, const std::string& value) {}

void AttributionKit::SendEvent(const std::string& name, const engine::Map<std::string, std::string>& values) {}

} // namespace platform
