#pragma once

#include "engine/render/models/Curve.h"
#include "engine/render/models/Element.h"

namespace engine::models {

/// The curves that a model has named so far.
using Curves = std::map<std::string, std::shared_ptr<const Curve>, std::less<>>;

/// One kind of element that makes triangles.
struct Shape {
    std::string_view tag;
    std::string_view attributes; ///< Those of its own, between spaces.
    Solid (*make)(const Element& element, const Curves& curves);
};

const Shape* FindShape(std::string_view tag);

/// Reads an attribute that holds either a curve's name or points, which `closed`, `round` and `flow` then shape.
std::shared_ptr<const Curve> ReadCurve(const Element& element, const char* attribute, const Curves& curves);

} // namespace engine::models
