/*
 * Draws a lettering on a world node by working in finer text units and scaling them back.
 */
#include "engine/render/text/WorldLabel.h"

#include "engine/render/flat/DrawList.h"

#include <glm/ext/matrix_transform.hpp>

namespace engine {
namespace {

constexpr float TextUnitsPerWorldUnit = 100;

} // namespace

DESCRIBE(WorldLabel) {
    FIELD_AS(_size, "size");
}

void WorldLabel::Draw(DrawList& list, const Ink& ink) {
    // The default size of 10 by 2 gives a half of 500 by 100 text units.
    const Vec2 half = _size * TextUnitsPerWorldUnit / 2.0f;
    list.SetTransform(glm::scale(list.Transform(), Vec3(1 / TextUnitsPerWorldUnit)));
    DrawLetters(list, Rect::Between(-half, half), ink);
}

} // namespace engine
