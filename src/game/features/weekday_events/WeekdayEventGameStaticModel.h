#pragma once

#include "game/Game.h"

namespace game {

/// An event that runs on certain days of the week.
class WeekdayEventGameStaticModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventGameStaticModel>& type);

    std::string id;
    std::string type;
    std::string minigame;
    std::string premium_pass_inapp;
    Array<std::string> rewards;
};

} // namespace game
