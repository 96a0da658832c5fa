/*
 * Gives names to the sounds of the park on top of those inherited from Sounds, so callers can
 * reach both sets through one struct.
 */
#pragma once

#include "game/base/services/audio/AudioSystem.h"

namespace game {

/// The names of the park's own sounds.
struct GalvoraSounds : Sounds {
    static constexpr const char* MINIGAME_CLAIM_REWARD = "GENERAL_CLAIM_REWARD";
    static constexpr const char* MINIGAME_PIRATES_BAD_CHEST = "PIRATES_OPEN_BAD_CHEST";
    static constexpr const char* MINIGAME_PIRATES_GOOD_CHEST = "PIRATES_OPEN_GOOD_CHEST";
    // Unlike the two chest names, the whoosh names mix upper and lower case; keep them exactly as
    // written.
    static constexpr const char* MINIGAME_PIRATES_WHOOSH_FAST = "PIRATES_whoosh_fast";
    static constexpr const char* MINIGAME_PIRATES_WHOOSH_SLOW = "PIRATES_whoosh_slow";
    static constexpr const char* CLOSE_POPUP = "ui_close_popup";
    static constexpr const char* TIER_LEVELING = "ui_evolution_shop";
};

} // namespace game
