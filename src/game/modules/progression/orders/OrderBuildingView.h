#pragma once

#include "game/Game.h"

namespace game::modules {

/// The building of the orders.
class OrderBuildingView : public Component {
public:
    void Initialize();
    void Refresh();
    void Tick(float deltaTime);
    void Dispose();
};

} // namespace game::modules
