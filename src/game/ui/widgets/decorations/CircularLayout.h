#pragma once

#include "game/Game.h"

namespace game {

/// Turns its children so that they fan out evenly around a full circle.
class CircularLayout : public Component {
public:
    static void Describe(Type<CircularLayout>& type);

    void Refresh();

protected:
    void OnCreate() override { Refresh(); }

private:
    void OnUpdate() override;

    float _rotationOffset = 0; ///< Of the first child, in degrees.
    int _lastChildrenAmount = 0;
    float _lastRotationOffset = 0;
};

} // namespace game
