#pragma once

#include "game/Game.h"

namespace game {

/// The server's record of the running rotating event.
class RotatingEventDynamicModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventDynamicModel>& type);

    std::string id;
    std::string templateID;
    int64_t startTimestamp = 0;
    int64_t showTimestamp = 0;
    int64_t finishTimestamp = 0;
};

} // namespace game
