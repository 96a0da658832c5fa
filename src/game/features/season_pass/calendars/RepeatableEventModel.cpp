/*
 * Computes when an event next starts, and tests a time against its preview and active windows.
 * Both windows include their start and exclude their end. SetNextEventTimestamps puts the end of
 * the preview at the start of the activation, so the two don't overlap.
 */
#include "game/features/season_pass/calendars/RepeatableEventModel.h"

namespace game {

bool RepeatableEventModel::IsInPreviewTime(int timestamp) const {
    return !StaticModel->isForcedInactive && IsStartPreviewTimestampSet() && timestamp >= StartPreviewTimestamp &&
           timestamp < ShouldEndPreviewTimestamp();
}

bool RepeatableEventModel::IsInActiveTime(int timestamp) const {
    return !StaticModel->isForcedInactive && IsStartActiveTimestampSet() && timestamp >= StartActiveTimestamp &&
           timestamp < ShouldEndActiveTimestamp();
}

bool RepeatableEventModel::HasPassedLastActiveEvent(int timestamp) const {
    return !StaticModel->isForcedInactive && IsStartActiveTimestampSet() && timestamp >= StartActiveTimestamp &&
           timestamp >= ShouldEndActiveTimestamp();
}

void RepeatableEventModel::SetInactive(int timestamp) {
    State = EventState::INACTIVE;
    // Cleared first, so that GetNextStartActiveTimestamp can return an activation that is still
    // running instead of skipping it.
    StartActiveTimestamp = 0;
    CachedFirstActivationTimestamp = StaticModel->firstActivationTimestamp;
    SetNextEventTimestamps(timestamp);
}

void RepeatableEventModel::SetNextEventTimestamps(int timestamp) {
    StartActiveTimestamp = GetNextStartActiveTimestamp(timestamp);
    StartPreviewTimestamp = StartActiveTimestamp - StaticModel->previewDuration;
}

int RepeatableEventModel::GetNextStartActiveTimestamp(int timestamp) const {
    const int first = CachedFirstActivationTimestamp;
    const int interval = StaticModel->timeBetweenActivations;
    if (timestamp < first) {
        return first;
    }
    if (interval <= 0) {
        // It happens only once.
        return timestamp < first + StaticModel->duration ? first : 0;
    }
    const int periods = FloorToInt(static_cast<float>(timestamp - first) / static_cast<float>(interval));
    const int periodStart = first + periods * interval;
    // This period's activation is already the scheduled one, so the next is taken. With first
    // 1000, interval 100 and a start of 1200, a time of 1210 gives 1300.
    if (IsStartActiveTimestampSet() && StartActiveTimestamp >= periodStart) {
        return StartActiveTimestamp + interval;
    }
    // With the same numbers, no start set and a duration of 20, 1210 gives the running 1200, and
    // 1250 gives 1300.
    return timestamp < periodStart + StaticModel->duration ? periodStart : periodStart + interval;
}

} // namespace game
