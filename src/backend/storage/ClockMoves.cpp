#include "backend/storage/ClockMoves.h"

#include "backend/prizes/Claims.h"
#include "engine/core/Log.h"
#include "engine/core/calendar/Moments.h"
#include "platform/device/BootClock.h"

namespace backend {
namespace {

using platform::BootClock;

/// The player's note of the clock, as it stood at the latest call.
constexpr const char* Clock = "clock";

/// Clocks are also corrected by themselves, a little at a time.
constexpr int SlackSeconds = 60;

bool IsSameBoot(const Json& notes) {
    const std::string& bootId = BootClock::Current().bootId;
    return !bootId.empty() && TextOf(notes["bootId"]) == bootId;
}

/// By how much the record runs ahead of the clock, or 0.
int SecondsAhead(const Json& notes, int now) {
    const int seconds = IsSameBoot(notes) ? ToInt(notes["bootTime"].AsDouble() - BootClock::Current().bootTime)
                                          : std::max(IntOf(notes["latest"]) - now, 0);
    return std::abs(seconds) > SlackSeconds ? seconds : 0;
}

} // namespace

void ClockMoves::Follow(Request& request) {
    Player& player = request.GetPlayer();
    const Json notes = player.Notes(Clock);
    const int seconds = moments::IsMoment(request.now) ? SecondsAhead(notes, request.now) : 0;
    const int total = IntOf(notes["secondsSetBack"]) + seconds;
    request.reply.Set("seconds_set_back", total);
    if (seconds != 0) {
        Log::Info(fmt::format("The clock was moved, and the player's times follow by {} s", -seconds));
        player.SetMomentsBack(seconds);
        Claims(request).SetMomentsBack(seconds);
        player.Notes(Clock).Set("secondsSetBack", total);
    }
    if (seconds != 0 || !IsSameBoot(notes)) {
        player.Notes(Clock).Set("bootId", BootClock::Current().bootId);
        player.Notes(Clock).Set("bootTime", BootClock::Current().bootTime);
    }
}

void ClockMoves::NoteTime(Request& request) {
    if (moments::IsMoment(request.now)) {
        request.GetPlayer().Notes(Clock).Set("latest", request.now);
    }
}

} // namespace backend
