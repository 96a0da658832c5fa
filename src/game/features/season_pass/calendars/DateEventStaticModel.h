#pragma once

#include "game/Game.h"

namespace game {

/// An event that begins on the same date of every year, in UTC, and lasts for some seconds.
class DateEventStaticModel : public virtual Object {
public:
    static void Describe(Type<DateEventStaticModel>& type);

    std::string id;
    int begin_hour = 0;
    int begin_day = 0;
    int begin_month = 0;
    int duration = 0;
};

} // namespace game
