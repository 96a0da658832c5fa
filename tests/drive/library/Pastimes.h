#pragma once

#include "drive/library/Errands.h"

namespace drive {

/// The carnival, as a player follows it: half of each visit is spent on its island.
struct Carnival {
    /// Every free prize of the running event has been claimed.
    static bool IsFreeTrackFinished();
    static double Points();
    static engine::List<std::string> PrizesClaimed();

    /// `mayTravel` says when to go there or come home; `isKeen` whether it is still worth going.
    static engine::List<Errand> Errands(const std::function<bool()>& isKeen, const std::function<bool()>& mayTravel);
};

/// The arcade's ducks, played fairly: the bot knows only what its earlier lines have shown.
struct Ducks {
    static bool IsTrackFinished();
    static double Points();
    static bool CanBePlayed();

    /// From the park, for about that long or until the tickets run out.
    static bool Play(BotHands& hands, double seconds);
};

} // namespace drive
