#pragma once

#include "game/Game.h"

namespace game {

/// When weekday events start, how long they last, and which take turns.
class WeekdayEventScheduleGameStaticModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventScheduleGameStaticModel>& type);

    std::string id;
    std::string start;
    std::string start_time;
    std::string repeat;
    int countdown_hours = 0;
    int duration_hours = 0;
    int offset = 0;
    Array<std::string> events;
};

} // namespace game
