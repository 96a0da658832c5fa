#pragma once

#include "engine/render/Geometry.h"
#include "engine/render/RenderPass.h"
#include "engine/render/gl/Gl.h"

namespace engine::drawing {

/// One copy of a mesh that is drawn many times with one call.
struct Instance {
    Instance(const Mat4& matrix, Vec4 tint);

    std::array<Vec4, 3> rows;
    Vec4 tint;
};

/// Triangles on the device.
class DeviceMesh {
public:
    /// Declares the inputs of a vertex shader, and `WorldPosition()`, `WorldNormal()` and `Tinted()` over them.
    static std::string ShaderInputs(bool isInstanced);

    explicit DeviceMesh(gl::Usage usage = gl::Usage::Static);

    void Upload(const Geometry& geometry);
    void UploadInstances(const std::vector<Instance>& instances);

    void Draw(RenderStats& stats) const { DrawRange(0, _indexCount, stats); }
    void DrawRange(int firstIndex, int indexCount, RenderStats& stats) const;

private:
    gl::Buffer _vertices;
    gl::Buffer _indices;
    std::optional<gl::Buffer> _instances;
    gl::VertexArray _array;
    int _indexCount = 0;
    int _instanceCount = 1;
};

} // namespace engine::drawing
