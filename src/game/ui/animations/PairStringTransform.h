#pragma once

#include "game/Game.h"

namespace game {

/// A point of the scene under a name.
struct PairStringTransform {
    static void Describe(Type<PairStringTransform>& type);

    std::string Key;
    Ref<Node> Value;
};

} // namespace game
