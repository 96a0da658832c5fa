#pragma once

#include "game/Game.h"

namespace game {

/// When a boost of the income has run of late. An island that waited meanwhile is paid for exactly that time.
/// All times are the server's seconds.
class BoostTimes {
public:
    BoostTimes() = default;
    explicit BoostTimes(List<int> turns) : _turns(std::move(turns)) {}

    /// It runs now, or goes on running, until then.
    void RunUntil(int end, int now);
    bool IsRunningAt(int time) const;

    /// Its beginnings and ends, by turns.
    const List<int>& Turns() const { return _turns; }

private:
    List<int> _turns;
};

} // namespace game
