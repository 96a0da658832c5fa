#pragma once

#include "game/Game.h"

namespace engine {
class Mesh;
}

namespace game {

/// One look of a car.
struct CarVisualSetup {
    static void Describe(Type<CarVisualSetup>& type);

    std::string Id; ///< For a premium car, its id.
    Ref<Mesh> Body;
    Ref<Mesh> Wheels;
};

/// A set of looks.
struct CarVisualSet {
    static void Describe(Type<CarVisualSet>& type);

    /// An empty one when there is none of that id.
    CarVisualSetup Find(const std::string& id) const;

    Array<CarVisualSetup> Cars;
};

/// The looks that an island's cars have in place of the usual ones.
class CustomCarVisuals : public Component {
public:
    static void Describe(Type<CustomCarVisuals>& type);

    CarVisualSet CarVisuals;
};

} // namespace game
