#pragma once

#include "game/kernel/cameras/ZoomPoint.h"

namespace game::modules {

/// The building of the orders.
class OrderBuildingView : public Component {
public:
    void Initialize();
    void Refresh();
    void Tick(float deltaTime);
    void Dispose();

    Ref<ZoomPoint> zoomPoint;
};

} // namespace game::modules
