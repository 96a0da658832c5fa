#include "game/features/boosters/BoostTimes.h"

#include "game/base/kernel/time/TimeUtils.h"

namespace game {

namespace {

/// An island that waits for longer is paid without what ran before.
constexpr int MemorySeconds = 30 * TimeUtils::SECONDS_IN_DAY;

} // namespace

void BoostTimes::RunUntil(int end, int now) {
    if (!_turns.IsEmpty() && _turns.Last() >= now) {
        _turns.Last() = end;
        return;
    }
    while (_turns.Count() > 1 && _turns[1] < now - MemorySeconds) {
        _turns.RemoveAt(0);
        _turns.RemoveAt(0);
    }
    _turns.AddRange(List<int>{now, end});
}

bool BoostTimes::IsRunningAt(int time) const {
    return _turns.CountIf([&](int turn) { return turn <= time; }) % 2 == 1;
}

} // namespace game
