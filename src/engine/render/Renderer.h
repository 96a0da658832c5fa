#pragma once

#include "engine/render/Bitmap.h"
#include "engine/render/RenderPass.h"

#include <optional>

namespace engine {

namespace gl {
class Framebuffer;
}

/// Draws the current run at the size of the `Screen`: each camera's world, then the menus. It needs a current GL
/// context for all its life, so it is made after a `Window` or an `OffscreenContext`, and goes before it.
class Renderer {
public:
    Renderer();
    ~Renderer();

    /// Smooth edges take up to four samples a pixel of the world. They are on at first.
    void SetSmoothEdges(bool isSmooth) { _samples = isSmooth ? _smoothSamples : 1; }

    void DrawFrame();

    /// What the last frame cost.
    const RenderStats& Stats() const { return _stats; }

    /// Hands the last frame to the window, which then only has to swap.
    void CopyToWindow() const;

    /// Both draw a frame first.
    Bitmap TakePicture();
    void SavePicture(const std::filesystem::path& pngFile);

private:
    struct Pass {
        RenderStage stage;
        std::unique_ptr<RenderPass> pass;
    };
    struct CameraMemory;

    void DrawCamera(Camera& camera, const gl::Framebuffer& target, bool isFirst);
    CameraMemory& MemoryOf(Camera& camera);
    void RunPasses(RenderStage stage, const PassContext& context);

    std::vector<Pass> _passes;
    std::vector<std::unique_ptr<CameraMemory>> _cameras;
    std::shared_ptr<gl::Framebuffer> _screen;
    RenderStats _stats;
    const int _smoothSamples;
    int _samples;
};

} // namespace engine
