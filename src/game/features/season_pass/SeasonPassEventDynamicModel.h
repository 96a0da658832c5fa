#pragma once

#include "game/Game.h"

namespace game {

/// What the player owns and has claimed of the running season. The server keeps it.
class SeasonPassEventDynamicModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassEventDynamicModel>& type);

    std::string ToString() const;

    std::string id;
    std::string staticId;
    Array<std::string> prizes;
    bool premium = false;
    bool elite = false;
};

} // namespace game
