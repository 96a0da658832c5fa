#pragma once

#include "game/services/analytics/AnalyticsEvents.h"

// The names under which providers report the records' enumerations.

namespace game::services {

ENUM_NAMES(ProgressEvent::EStatus, Unknown, Start, Fail, Completed);
ENUM_NAMES(VideoAdEvent::VIDEO_AD_EVENT_ACTION, Printed, Cancelled, Saw, Available, NoVideos, MaxVideos);

} // namespace game::services
