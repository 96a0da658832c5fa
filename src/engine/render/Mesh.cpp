/*
 * Loads whole models as meshes and measures each mesh once, when it is made.
 */
#include "engine/render/Mesh.h"

#include "engine/render/models/ModelLibrary.h"

namespace engine {

DESCRIBE(Mesh) {
    type.LoadWith([](const std::string& address) -> Ref<Object> { return ModelLibrary::WholeMesh(address); });
}

Mesh::Mesh(std::string name, Looks looks, Shadow shadow)
    : _name(std::move(name)), _looks(std::move(looks)), _extent(_looks.near.Measure()), _shadow(shadow) {
    // `far` is not measured, so it should stay within the other two.
    _extent.Add(_looks.glass.Measure());
}

} // namespace engine
