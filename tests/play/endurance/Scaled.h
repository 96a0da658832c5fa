#pragma once

#include "engine/core/Text.h"

namespace support {

/// The endurance tests are short; GALVORA_ENDURANCE=100 makes each a hundred times as long.
inline int Scaled(int count) {
    const char* factor = std::getenv("GALVORA_ENDURANCE");
    return count * (factor ? engine::ParseInt(factor).value() : 1);
}

/// GALVORA_SEED plays another game.
inline unsigned Seed() {
    const char* seed = std::getenv("GALVORA_SEED");
    return seed ? engine::ParseInt(seed).value() : 1;
}

} // namespace support
