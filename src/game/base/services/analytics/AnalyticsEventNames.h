#pragma once

#include "game/base/services/analytics/AnalyticsEvents.h"

// The names under which providers report the records' enumerations.

namespace game {

ENUM_NAMES(ProgressEvent::EStatus, Unknown, Start, Fail, Completed);
ENUM_NAMES(VideoAdEvent::VIDEO_AD_EVENT_ACTION, Printed, Cancelled, Saw, Available, NoVideos, MaxVideos);

} // namespace game
