#pragma once

#include "engine/render/Material.h"
#include "engine/render/Mesh.h"
#include "engine/scene/Component.h"

namespace engine {

/// Shows a mesh at its node. Batching, instancing and culling happen by themselves.
class MeshRenderer : public Component {
public:
    static void Describe(Type<MeshRenderer>& type);

    /// Empty shows nothing.
    const Ref<Mesh>& GetMesh() const { return _mesh; }
    void SetMesh(Ref<Mesh> mesh) { _mesh = std::move(mesh); }

    /// Empty shows the mesh in its own colours.
    const Ref<Material>& GetMaterial() const { return _material; }
    void SetMaterial(Ref<Material> material) { _material = std::move(material); }

    /// Multiplies the colours of this renderer alone; an alpha below 1 makes it see-through.
    Color Tint() const { return _tint; }
    void SetTint(Color tint) { _tint = tint; }

    /// The box around its mesh in the world; just the node's position when it has none.
    Bounds WorldBounds() const;

    /// The model that this is a part of, whose material, tint and layer it takes on; otherwise itself.
    const MeshRenderer& Leader() const { return _leader ? *_leader : *this; }

    /// Different for every renderer that the program ever makes.
    std::uint64_t SerialNumber() const { return _serialNumber; }

protected:
    void OnCreate() override;

private:
    friend class Model;

    Ref<Mesh> _mesh;
    Ref<Material> _material;
    Color _tint;
    Weak<MeshRenderer> _leader;
    std::uint64_t _serialNumber = 0;
};

} // namespace engine
