#pragma once

#include "engine/core/Type.h"
#include "engine/render/Geometry.h"

namespace engine {

/// The shadow that a mesh throws: its true shape, a round spot at its feet (cheap, for crowds), or none.
enum class Shadow { Cast, Blob, None };
ENUM_NAMES(Shadow, Cast, Blob, None);

/// Triangles that never change, shared by all who show them. As an asset, a mesh is the model of that name in one
/// piece.
class Mesh : public virtual Object {
public:
    struct Looks {
        Geometry near;
        Geometry far;   ///< A simpler stand-in for when it is tiny on the screen; may be empty.
        Geometry glass; ///< The see-through triangles.

        bool operator==(const Looks&) const = default;
    };

    static void Describe(Type<Mesh>& type);

    Mesh(std::string name, Looks looks, Shadow shadow = Shadow::Cast);

    const std::string& Name() const { return _name; }
    const Looks& GetLooks() const { return _looks; }
    const Extent& GetExtent() const { return _extent; }
    Shadow GetShadow() const { return _shadow; }

private:
    std::string _name;
    Looks _looks;
    Extent _extent;
    Shadow _shadow;
};

} // namespace engine
