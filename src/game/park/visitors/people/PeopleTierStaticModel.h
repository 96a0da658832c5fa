#pragma once

#include "game/Game.h"

namespace game {

/// Kinds of visitors that come once one of some generators has reached a level.
class PeopleTierStaticModel : public virtual Object {
public:
    static void Describe(Type<PeopleTierStaticModel>& type);

    std::string id;
    List<std::string> peopleInTier;
    List<std::string> generatorNeeded;
    int minGeneratorLevel = 0;
};

} // namespace game
