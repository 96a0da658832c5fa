/*
 * Compile-time lengths of a minute and a day, 60 and 86400 seconds.
 */
#pragma once

namespace game {

inline constexpr int SecondsPerMinute = 60;
inline constexpr int SecondsPerDay = 24 * 60 * SecondsPerMinute;

} // namespace game
