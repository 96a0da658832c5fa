#pragma once

#include "game/Game.h"

namespace engine {
class RectTransform;
} // namespace engine

namespace game {

/// Has the veil cover a track of prizes from that row down. Without a row there is no veil.
void PlaceVeil(RectTransform& veil, const Ref<RectTransform>& firstRowAhead);

} // namespace game
