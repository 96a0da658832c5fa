#pragma once

#include "game/base/kernel/cameras/ZoomPoint.h"

namespace game {

/// The building of the orders.
class OrderBuildingView : public Component {
public:
    void Initialize();
    void Refresh();
    void Tick(float deltaTime);
    void Dispose();

    Ref<ZoomPoint> zoomPoint;
};

} // namespace game
