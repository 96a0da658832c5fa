/*
 * Describes the saved fields of the rotating events and turns the current event's entries into a
 * record of an ended one.
 */
#include "game/features/rotating_events/RotatingEventSaveModel.h"

namespace game {

DESCRIBE(RotatingEventsUnclaimedEventData) {
    FIELDS(EventID, EventStaticID, EventIslandID, ProgressAchieved, UnclaimedRewards);
}

DESCRIBE(RotatingEventSaveModel) {
    FIELDS(currentEventID, currentEventIslandID, currentEventStaticID, currentEventProgress,
           currentEventUnclaimedRewards, wasActive, inAppsPurchased, unclaimedEvents);
    // Older saves lack these two, so the defaults in the header, 0 and true, stand for them.
    OPTIONAL_FIELDS(currentEventUnclaimedPoints, hasTakenPart);
}

Ref<RotatingEventsUnclaimedEventData> RotatingEventSaveModel::ToUnclaimedEventData() const {
    const Ref<RotatingEventsUnclaimedEventData> ended = New<RotatingEventsUnclaimedEventData>();
    ended->EventID = currentEventID;
    ended->EventStaticID = currentEventStaticID;
    ended->EventIslandID = currentEventIslandID;
    // Points of finished quests that were not yet claimed still count: a progress of 120 with 30
    // unclaimed points is remembered as 150.
    ended->ProgressAchieved = currentEventProgress + currentEventUnclaimedPoints;
    ended->UnclaimedRewards = currentEventUnclaimedRewards;
    return ended;
}

} // namespace game
