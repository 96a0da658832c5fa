#pragma once

#include "engine/render/models/Shapes.h"

namespace engine::models {

/// Where each copy of an element goes, as its `repeat`, `grid`, `ring`, `along` or `places` says. An element with none
/// of them gives nothing.
std::optional<std::vector<Mat4>> ReadCopies(const Element& element, const Curves& curves);

/// The reflections that `mirror` asks for, the unchanged one first.
std::vector<Mat4> ReadMirrors(const Element& element);

/// An element's own `at`, `x`, `y`, `z`, `rot`, `turn` and `scale`.
Mat4 ReadPlacement(const Element& element);

} // namespace engine::models
