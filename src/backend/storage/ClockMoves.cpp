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

void SetBack(Request& request, int seconds) {
    Log::Info(fmt::format("The clock was moved, and the player's times follow by {} s", -seconds));
    request.GetPlayer().SetMomentsBack(seconds);
    Claims(request).SetMomentsBack(seconds);
}

/// A server that has lost its database goes on with an older record, or with none. The game has then followed moves of
/// which the record knows nothing: their total is none that the game was told according to this record.
void CatchUpWithGame(Request& request) {
    const Json notes = request.GetPlayer().Notes(Clock);
    const int total = request.Has("seconds_set_back") ? request.Integer("seconds_set_back") : 0;
    const int missed = total - IntOf(notes["secondsSetBack"]);
    if (missed == 0 || total == 0 || notes["toldTotals"].Items().Contains(Json(total))) {
        return;
    }
    const bool isOlderRecord = notes.Has("latest");
    if (isOlderRecord) {
        SetBack(request, missed);
    }
    Json& caughtUp = request.GetPlayer().Notes(Clock);
    caughtUp.Set("secondsSetBack", total);
    if (isOlderRecord) {
        caughtUp.Set("latest", IntOf(notes["latest"]) - missed);
        caughtUp.Set("bootTime", notes["bootTime"].AsDouble() - missed);
    }
}

} // namespace

void ClockMoves::Follow(Request& request) {
    CatchUpWithGame(request);
    const Json notes = request.GetPlayer().Notes(Clock);
    const int seconds = moments::IsMoment(request.now) ? SecondsAhead(notes, request.now) : 0;
    const int total = IntOf(notes["secondsSetBack"]) + seconds;
    request.reply.Set("seconds_set_back", total);
    if (seconds != 0) {
        SetBack(request, seconds);
    }

    Json& clock = request.GetPlayer().Notes(Clock);
    clock.Set("secondsSetBack", total);
    if (Json& totals = clock.GetOrAdd("toldTotals"); !totals.Items().Contains(Json(total))) {
        totals.Add(total);
    }
    if (seconds != 0 || !IsSameBoot(notes)) {
        clock.Set("bootId", BootClock::Current().bootId);
        clock.Set("bootTime", BootClock::Current().bootTime);
    }
}

void ClockMoves::NoteTime(Request& request) {
    if (moments::IsMoment(request.now)) {
        request.GetPlayer().Notes(Clock).Set("latest", request.now);
    }
}

} // namespace backend
