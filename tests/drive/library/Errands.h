#pragma once

#include "drive/library/BotHands.h"

namespace drive {

/// Something that a bot does besides buying for money, whenever it has become worth doing.
struct Errand {
    using Run = std::function<bool(BotHands&)>;

    std::string name;
    std::function<bool()> isDue;

    /// Starts in the park, and may leave menus open. False when a button was not reached.
    Run run;

    /// It answers a menu that has come up, and so goes before closing that.
    bool isUrgent = false;
};

/// What costs neither a video nor gems: hiring and promoting managers, working orders, and coming home from the
/// carnival, to which a tutorial leads.
engine::List<Errand> FreeErrands();

/// What a player who comes every day does at home: managers and orders, the daily prize, the pass, the videos that
/// double the earnings or open a box, and researches and missing cards for earned gems.
engine::List<Errand> DailyErrands();

} // namespace drive
