#pragma once

#include "game/Game.h"

namespace game {

class IPeopleController;

/// Serves the menus and widgets of the orders.
class IOrdersUIService : public virtual Object {
public:
    /// Floats the stars that a visitor has left over its head.
    virtual void ShowStarOnPeople(IPeopleController& visitor, int stars) = 0;
};

} // namespace game
