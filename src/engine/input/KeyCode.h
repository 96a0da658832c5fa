#pragma once

#include "engine/core/Enum.h"

namespace engine {

/// The keys of a keyboard that a developer's shortcut can name. The game itself hears only `Key`.
// clang-format off
enum class KeyCode {
    None, LeftShift, LeftControl, LeftAlt, Space, Return, Escape, Tab,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12
};
ENUM_NAMES(KeyCode,
    None, LeftShift, LeftControl, LeftAlt, Space, Return, Escape, Tab,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12);
// clang-format on

} // namespace engine
