#pragma once

#include "drive/library/BotHands.h"

namespace drive {

/// Something that a bot does besides buying for money, whenever it has become worth doing.
struct Errand {
    std::string name;
    std::function<bool()> isDue;

    /// Starts in the park, and may leave menus open. False when a button was not reached.
    std::function<bool(BotHands&)> run;
};

/// What costs neither a video nor gems: hiring and promoting managers, and working orders.
engine::List<Errand> FreeErrands();

} // namespace drive
