#pragma once

#include "engine/core/Math.h"

namespace engine {

class Canvas;
class DrawList;

/// Adds all that can be seen of a canvas to a draw list, in the order of the hierarchy, leaving out the canvases
/// inside it that sort by themselves. It needs no GL.
void PaintCanvas(const Canvas& canvas, const Mat4& worldToClip, DrawList& list);

} // namespace engine
