/*
 * Registers each renderer on creation for the frame to find, and works out its box in the world.
 */
#include "engine/render/MeshRenderer.h"

#include "engine/render/ActiveList.h"

namespace engine {

DESCRIBE(MeshRenderer) {
    type.Field("mesh", &MeshRenderer::_mesh, false);
    type.Field("material", &MeshRenderer::_material, false);
    FIELD_AS(_tint, "tint");
    OPTIONAL_FIELDS(_leader);
}

Bounds MeshRenderer::WorldBounds() const {
    if (!_mesh || _mesh->GetExtent().IsEmpty()) {
        return {GetNode().Position(), GetNode().Position()};
    }
    Extent extent = _mesh->GetExtent().Transformed(GetNode().LocalToWorld());
    return {extent.min, extent.max};
}

// Counts up before assigning, so the first renderer gets 1 and 0 remains the mark of one not yet
// created.
void MeshRenderer::OnCreate() {
    static std::uint64_t lastSerialNumber = 0;
    _serialNumber = ++lastSerialNumber;
    ActiveList<MeshRenderer>::Add(*this);
}

} // namespace engine
