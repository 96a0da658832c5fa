#pragma once

#include "engine/render/sprites/SpriteRecipe.h"

namespace engine {

/// Paints a sprite with its overhang. It needs no GL. Throws for an emoji or a model that does not exist.
Pixmap PaintSprite(const SpriteRecipe& recipe, float pixelsPerUnit);

} // namespace engine
