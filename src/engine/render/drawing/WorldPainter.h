#pragma once

#include "engine/render/drawing/Scenery.h"
#include "engine/render/drawing/Shadows.h"

namespace engine::drawing {

/// Draws the meshes that one camera sees, and keeps what can be used again in its next frame.
class WorldPainter {
public:
    WorldPainter();

    /// Batches, culls and draws the shadow maps. It binds targets of its own.
    void Prepare(const std::vector<Item>& items, const View& view, const Lighting& lighting, bool hasShadows,
                 RenderStats& stats);

    /// Draws what was prepared into the bound target.
    void Draw(RenderStats& stats) const;

private:
    void GatherMovers(const std::vector<Item>& items);
    void Use(const gl::Shader& shader) const;

    gl::Shader _shader;
    gl::Shader _instancedShader;
    Scenery _scenery;
    Movers _movers;
    Shadows _shadows;
    View _view;
    Lighting _lighting;
    bool _areSceneryShadowsStale = true;
};

} // namespace engine::drawing
