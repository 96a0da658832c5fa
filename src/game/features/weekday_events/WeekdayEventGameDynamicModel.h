#pragma once

#include "game/Game.h"

namespace game {

/// The user's part in one weekday event, as the server keeps it.
class WeekdayEventGameDynamicModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventGameDynamicModel>& type);

    std::string id;
    Array<std::string> premiums;
    Array<std::string> claimedRewards;
    int startTimestamp = 0;
    int countdownEndTimestamp = 0;
    int endTimestamp = 0;
    bool closed = false;
};

} // namespace game
