#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// Keeps turning a flat picture, such as a spinner or a sunburst, also while the game's time stands still.
class Twirl : public Component {
public:
    static void Describe(Type<Twirl>& type);

private:
    void OnUpdate() override;

    /// Clockwise.
    float _degreesPerSecond = 360;
};

} // namespace engine
