#pragma once

#include "game/Game.h"

namespace game::modules {

/// The building of the orders.
class OrderBuildingView : public Component {
public:
    void Refresh();
};

} // namespace game::modules
