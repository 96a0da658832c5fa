#pragma once

#include "game/Game.h"

// What the save keeps of the season passes. Times are the server's seconds, and 0 is "never".

namespace game {

/// When an offer opened and closes, and until when it then rests.
struct SeasonPassOfferPersistentData {
    static void Describe(Type<SeasonPassOfferPersistentData>& type);

    int start = 0;
    int end = 0;
    int cooldown = 0;
};

/// One pass. What the player has bought and claimed of it is the server's.
struct SeasonPassPersistentData {
    static void Describe(Type<SeasonPassPersistentData>& type);

    std::string id;
    int seasonPassPoints = 0;
    int seasonPassEventShows = 0;
    bool hasSeasonPassPointsMultiplierActive = false;
    bool finalRewardClaimed = false;
    int startTimestamp = 0;
    int endTimestamp = 0;
    Map<std::string, SeasonPassOfferPersistentData> offers; ///< By product.
};

/// The pass that the rotation starts next, and the times of the last that it started.
struct SeasonPassLocalTemporaryEventPersistentData {
    static void Describe(Type<SeasonPassLocalTemporaryEventPersistentData>& type);

    int currentIndex = 0;
    int startTimestamp = 0;
    int endTimestamp = 0;
    int cooldownTimestamp = 0;
};

/// What was paid for too late for a season. The next one begins with it, whichever pass that is of.
class SeasonPassPaidAhead : public virtual Object {
public:
    static void Describe(Type<SeasonPassPaidAhead>& type);

    bool hasMultiplier = false;
};

class SeasonPassSystemPersistentData : public virtual Object {
public:
    static void Describe(Type<SeasonPassSystemPersistentData>& type);

    List<SeasonPassPersistentData> seasonPasses;
    std::optional<SeasonPassLocalTemporaryEventPersistentData> localSystem;
    SeasonPassPaidAhead paidAhead;
};

} // namespace game
