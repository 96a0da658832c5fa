/*
 * Describes the data of car looks to the type system and finds one look in a set by its exact id.
 */
#include "game/park/visitors/cars/CarVisuals.h"

#include "engine/render/Mesh.h"

namespace game {

DESCRIBE(CarVisualSetup) {
    FIELDS(Id, Body, Wheels);
}

DESCRIBE(CarVisualSet) {
    FIELDS(Cars);
}

CarVisualSetup CarVisualSet::Find(const std::string& id) const {
    return Cars.FindOrDefault([&](const CarVisualSetup& setup) { return setup.Id == id; });
}

DESCRIBE(CustomCarVisuals) {
    FIELDS(CarVisuals);
}

} // namespace game
