#pragma once

#include "game/base/kernel/time/Throttle.h"

namespace game {

/// Paces a widget that shows the progress of a job: first a tenth of a second into it, then twenty times a second.
class ProgressThrottle : public Throttle {
public:
    ProgressThrottle() : Throttle(/*intervalSeconds=*/0.05f, /*firstDelaySeconds=*/0.1f) {}
};

} // namespace game
