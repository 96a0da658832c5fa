#pragma once

#include "engine/render/RenderPass.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/gl/Gl.h"

#include <vector>

namespace engine {

/// Draws a draw list with GL, one call a batch, and keeps the textures of its atlas. For use inside a render pass.
class FlatRenderer {
public:
    FlatRenderer();

    /// The emptied list, to be filled before `Draw`.
    DrawList& Begin(const PassContext& context);
    void Draw(RenderStats& stats);

private:
    void UploadAtlas();
    void Apply(const FlatBatch::State& state);
    void UseMask(const FlatMask& mask);

    DrawList _list;
    gl::Shader _plainShader;
    gl::Shader _maskedShader;
    gl::Buffer _vertices{gl::Usage::Stream};
    gl::Buffer _indices{gl::Usage::Stream};
    gl::VertexArray _triangles;
    std::vector<gl::Texture> _pages;
};

} // namespace engine
