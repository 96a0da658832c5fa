#pragma once

#include "game/Game.h"

namespace game {

/// A curve from 0 to 1 along which a value grows with the level.
class LevelingStaticModel : public virtual Object {
public:
    static void Describe(Type<LevelingStaticModel>& type);

    const List<float>& Curve() const { return curve; }

    std::string id;
    Array<float> curve;
};

} // namespace game
