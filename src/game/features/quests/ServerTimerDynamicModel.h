#pragma once

#include "game/Game.h"

namespace game {

/// A span of time that the server keeps.
class ServerTimerDynamicModel : public virtual Object {
public:
    static void Describe(Type<ServerTimerDynamicModel>& type);

    std::string id;
    int startTimestamp = 0;
    int endTimestamp = 0;
};

} // namespace game
