#pragma once

#include "engine/render/Bitmap.h"

#include <string>

namespace engine {

/// A square picture of a model that fills it, seen as in the park, on a clear background. It needs no GL, so an icon is
/// the same on every device. `turnDegrees` turns the model first: 180 shows a figure's face.
Bitmap DrawModelPicture(const std::string& model, int size, float turnDegrees = 0);

} // namespace engine
