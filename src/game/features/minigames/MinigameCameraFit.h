#pragma once

#include "game/Game.h"

namespace game {

/// Keeps an area in view of the orthographic camera beside it, whatever the screen's shape.
class MinigameCameraFit : public Component {
public:
    static void Describe(Type<MinigameCameraFit>& type);

private:
    void OnLateUpdate() override;

    Vec2 _area{10, 17.8f};
};

} // namespace game
