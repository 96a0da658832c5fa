#pragma once

#include "game/Game.h"

namespace game::park {

/// The state of one visitor.
class PeopleModel : public virtual Object {
public:
    int id = 0;
};

} // namespace game::park
