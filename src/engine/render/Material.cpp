/*
 * Lets animation reach a material's floats by name, with a map for the names that are not members.
 */
#include "engine/render/Material.h"

namespace engine {
namespace {

// A template so that a const material yields a const pointer; null sends the caller to the map.
// Setting "alpha" to 0.5 thus writes `color.a`.
template <class SomeMaterial>
auto* MemberNamed(SomeMaterial& material, const std::string& property) {
    return property == "glow"    ? &material.glow
           : property == "grey"  ? &material.grey
           : property == "alpha" ? &material.color.a
                                 : nullptr;
}

} // namespace

DESCRIBE(Material) {
    FIELDS(color, glow, grey);
}

float Material::GetFloat(const std::string& property) const {
    const float* member = MemberNamed(*this, property);
    return member ? *member : _otherFloats.GetOr(property, 0);
}

void Material::SetFloat(const std::string& property, float value) {
    if (float* member = MemberNamed(*this, property)) {
        *member = value;
    } else {
        _otherFloats.Set(property, value);
    }
}

} // namespace engine
