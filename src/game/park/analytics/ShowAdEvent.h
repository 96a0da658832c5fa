#pragma once

#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/services/analytics/AnalyticsEvents.h"

namespace game {

enum class eAdType { AD, NO_AD };
ENUM_NAMES(eAdType, AD, NO_AD);

/// The player took a reward that is offered for a video.
struct ShowAdEvent : DesignEvent {
    ShowAdEvent(const std::string& source, eAdType adType, const List<std::string>& subcategories = {})
        : DesignEvent(EnumName(adType), {}, {"ShowAd", StringUtils::ToPascalCase(source)}) {
        Categories.AddRange(subcategories);
    }
};

} // namespace game
