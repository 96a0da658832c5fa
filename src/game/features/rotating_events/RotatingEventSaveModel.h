#pragma once

#include "game/Game.h"

namespace game {

/// An event that has ended, while its prizes are still owed.
class RotatingEventsUnclaimedEventData : public virtual Object {
public:
    static void Describe(Type<RotatingEventsUnclaimedEventData>& type);

    std::string EventID;
    std::string EventStaticID;
    std::string EventIslandID;
    double ProgressAchieved = 0;
    List<std::string> UnclaimedRewards; ///< Reached on the tracks of the event. They are paid with its ranking.
};

/// What the save keeps of the rotating events. The server keeps the claimed rewards and the pass.
class RotatingEventSaveModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventSaveModel>& type);

    /// The current event, as it will be remembered once it has ended.
    Ref<RotatingEventsUnclaimedEventData> ToUnclaimedEventData() const;

    std::string currentEventID;
    std::string currentEventIslandID;
    std::string currentEventStaticID;
    double currentEventProgress = 0;
    int currentEventUnclaimedPoints = 0; ///< Of its finished quests.
    List<std::string> currentEventUnclaimedRewards;
    bool wasActive = false;   ///< It had started, and the game had not yet noticed its end.
    bool hasTakenPart = true; ///< Older saves do not say.
    List<std::string> inAppsPurchased;
    List<Ref<RotatingEventsUnclaimedEventData>> unclaimedEvents; ///< The oldest first.
};

} // namespace game
