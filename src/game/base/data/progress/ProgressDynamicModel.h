#pragma once

#include "game/Game.h"

namespace game {

/// The level that the user has reached on one track.
class ProgressDynamicModel : public virtual Object {
public:
    static void Describe(Type<ProgressDynamicModel>& type);

    std::string id;
    int currentLevel = 0;
};

} // namespace game
