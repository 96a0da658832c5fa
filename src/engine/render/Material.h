#pragma once

#include "engine/core/Math.h"
#include "engine/core/Type.h"

namespace engine {

/// Changes how a mesh's own colours come out. Renderers share it, so a change shows on all of them. Content names one
/// by its file in content/settings/materials.
class Material : public virtual Object {
public:
    static void Describe(Type<Material>& type);

    /// For animating by name: "glow", "grey" and "alpha" are the members below. Other names are only remembered.
    float GetFloat(const std::string& property) const;
    void SetFloat(const std::string& property, float value);

    Color color;    ///< Multiplies the colours; an alpha below 1 makes the mesh see-through.
    float glow = 0; ///< From 0, lit by the sun, to 1, shining in its own colours.
    float grey = 0; ///< From 0, in colour, to 1, without any.

private:
    Map<std::string, float> _otherFloats;
};

} // namespace engine
