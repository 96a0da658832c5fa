#pragma once

#include "engine/core/Json.h"

/// For records that were written before the clock was moved.
///
/// Their moments are Unix times, and known by their size: no count in a record comes near it, and a real number is
/// never a moment. They also stand at the end of an id, as in "summer_pass_1766000123" or "fair@1766000123".
namespace engine::moments {

/// False for what no clock shows, unless its battery was empty.
bool IsMoment(int64_t number);

/// The record with all of its moments that much earlier. Those on a quarter of an hour are the calendar's, such as a
/// midnight in any time zone: they keep their time of day, and move by whole days.
Json SetBack(const Json& record, int seconds);

} // namespace engine::moments
