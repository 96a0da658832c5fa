#pragma once

#include <glm/mat4x4.hpp>

#include <memory>
#include <vector>

namespace engine {

class Camera;

/// What one frame cost.
struct RenderStats {
    int drawCalls = 0;
    int triangles = 0;

    void CountDrawCall(int trianglesDrawn) {
        ++drawCalls;
        triangles += trianglesDrawn;
    }
};

/// When a pass draws.
enum class RenderStage {
    World, ///< Once for each camera, after its meshes. Their depth is there to be tested against.
    Screen ///< Once a frame, over the pictures of all cameras. There is no depth or stencil buffer.
};

/// Where a pass is drawing.
struct PassContext {
    int width = 0; ///< Of the target, in pixels.
    int height = 0;
    const Camera* camera = nullptr; ///< Only in the world stage.
    glm::mat4 viewProjection{1};    ///< From the world, or from screen pixels (origin bottom left), to clip space.
    RenderStats& stats;
};

/// A step of the frame that is drawn by another part of the engine. The renderer makes one of each registered pass once
/// GL is there, so a pass may own GL objects. `Draw` is entered with the target bound, the viewport set, blending for
/// premultiplied alpha on, face culling, scissor and depth writes off, and the depth test on in the world stage only.
/// It may leave any state behind, except another bound framebuffer.
class RenderPass {
public:
    virtual ~RenderPass() = default;

    /// Runs at the start of a frame, before any target is bound: the time to draw into textures of one's own.
    virtual void Prepare() {}

    virtual void Draw(const PassContext& context) = 0;
};

/// Adds a pass from its own source file; lower orders draw first:
///
///     const bool registered = RenderPasses::Register<MenuPass>(RenderStage::Screen, 0);
class RenderPasses {
public:
    struct Entry {
        RenderStage stage;
        int order;
        std::unique_ptr<RenderPass> (*create)();
    };

    template <class Pass>
    static bool Register(RenderStage stage, int order) {
        Add({stage, order, []() -> std::unique_ptr<RenderPass> { return std::make_unique<Pass>(); }});
        return true;
    }

    static const std::vector<Entry>& All();

private:
    static void Add(Entry entry);
};

} // namespace engine
