#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

/// A chest that the user holds.
class ChestDynamicModel : public virtual Object {
public:
    static void Describe(Type<ChestDynamicModel>& type);

    std::string id;
    std::string templateId;
    std::string arena;
    bool isOpening = false;
    DateTime startOpenTime;
    DateTime finishOpenTime;
};

} // namespace game
