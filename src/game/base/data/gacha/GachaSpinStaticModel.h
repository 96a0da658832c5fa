#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

/// A launch of a gacha that can be bought between two dates.
class GachaSpinStaticModel : public virtual Object {
public:
    static void Describe(Type<GachaSpinStaticModel>& type);

    std::string id;
    bool active = false;
    bool show_timer = false;
    std::string store_location;
    bool store_highlighted = false;
    DateTime start_date;
    DateTime end_date;
    int free_every_minutes = 0;
    std::string gacha;
    std::string resource; ///< The currency paid.
    int amount = 0;       ///< The price.
};

} // namespace game
