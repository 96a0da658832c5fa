#pragma once

#include "game/Game.h"

namespace game {

/// An event that comes round at a fixed interval. Times are in seconds.
class RepeatableEventStaticModel : public virtual Object {
public:
    static void Describe(Type<RepeatableEventStaticModel>& type);

    std::string id;
    int firstActivationTimestamp = 0;
    int previewDuration = 0;
    int duration = 0;
    int timeBetweenActivations = 0;
    bool isForcedInactive = false;
};

} // namespace game
