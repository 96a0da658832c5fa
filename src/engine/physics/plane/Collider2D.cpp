/*
 * Enters colliders into the run's World2D while they are enabled. World2D builds the shape in Add,
 * so a new radius, size or outline counts from the next OnEnable.
 */
#include "engine/physics/plane/Collider2D.h"

#include "engine/core/Type.h"
#include "engine/physics/plane/World2D.h"

namespace engine {

DESCRIBE(Collider2D) {
    FIELDS(isTrigger, friction, bounciness);
}

DESCRIBE(CircleCollider2D) {
    FIELDS(radius);
}

DESCRIBE(BoxCollider2D) {
    FIELDS(size);
}

DESCRIBE(PolygonCollider2D) {
    FIELDS(corners);
}

void Collider2D::OnEnable() {
    PerRun<World2D>().Add(*this);
}

void Collider2D::OnDisable() {
    PerRun<World2D>().Remove(*this);
}

} // namespace engine
