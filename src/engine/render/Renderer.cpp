/*
 * Draws a frame in two stages. Each camera's meshes and world passes go into the shared screen
 * target or the camera's own texture; then the screen's samples are resolved and the screen passes
 * draw over the result. Passes are created once, in their registered order, while items and
 * painters are kept for each camera between frames.
 */
#include "engine/render/Renderer.h"

#include "engine/core/Log.h"
#include "engine/render/ActiveList.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Screen.h"
#include "engine/render/Sun.h"
#include "engine/render/drawing/WorldPainter.h"

#include <GLES3/gl3.h>
#include <glm/ext/matrix_clip_space.hpp>

namespace engine {
namespace {

constexpr int SmoothSamples = 4;
constexpr Color EmptyScreen = Color::Rgb(0x3FA9F5); ///< As the sky of the splash, which soon covers it.

// Needs a renderer with a mesh. Its own material wins over the leader's, but the tints multiply:
// alphas of 0.5 on renderer, leader and material come out as 0.125.
drawing::Item ItemOf(const MeshRenderer& renderer) {
    const MeshRenderer& leader = renderer.Leader();
    drawing::Item item{.mesh = renderer.GetMesh(),
                       .matrix = renderer.GetNode().LocalToWorld(),
                       .shadow = renderer.GetMesh()->GetShadow(),
                       .id = renderer.SerialNumber()};

    Color tint = &leader == &renderer ? renderer.Tint() : renderer.Tint() * leader.Tint();
    if (const Ref<Material>& material = renderer.GetMaterial() ? renderer.GetMaterial() : leader.GetMaterial()) {
        tint = tint * material->color;
        item.glow = material->glow;
        item.grey = material->grey;
    }
    item.tint = Vec4(tint.r, tint.g, tint.b, tint.a);
    return item;
}

void GatherItems(LayerMask layers, std::vector<drawing::Item>& items) {
    items.clear();
    for (const MeshRenderer* renderer : ActiveList<MeshRenderer>::All()) {
        const MeshRenderer& leader = renderer->Leader();
        // Parts follow their leader's layer and enabled state. The mesh check must come first, as
        // `ItemOf` dereferences it.
        if (renderer->GetMesh() && leader.IsComponentEnabled() && layers.Has(leader.GetNode().Layer())) {
            items.push_back(ItemOf(*renderer));
        }
    }
}

/// Virtual machines and old phones' chips may take only one.
int MostSamples() {
    GLint most = 1;
    glGetIntegerv(GL_MAX_SAMPLES, &most);
    return std::max(most, 1);
}

// Replaces the caller's pointer when size or sample count differs, so a resized texture gets its
// new target here, and an unchanged one costs no allocation.
const gl::Framebuffer& Fitted(std::shared_ptr<gl::Framebuffer>& target, Vec2 size, int samples) {
    if (!target || Vec2(target->Width(), target->Height()) != size || target->Samples() != samples) {
        target = std::make_shared<gl::Framebuffer>(size.x, size.y, true, samples);
    }
    return *target;
}

void Clear(std::optional<Color> background) {
    glDisable(GL_SCISSOR_TEST);
    // `glClear` obeys the scissor and the depth mask. Passes run with depth writes off, so without
    // this the next camera would keep the old depth.
    glDepthMask(GL_TRUE);
    Color color = background.value_or(Color());
    // Premultiplied like everything drawn later: red at alpha 0.5 is cleared to (0.5, 0, 0, 0.5).
    // Without a background only the depth is cleared.
    glClearColor(color.r * color.a, color.g * color.a, color.b * color.a, color.a);
    glClear(GL_DEPTH_BUFFER_BIT | (background ? GL_COLOR_BUFFER_BIT : 0));
}

void EnterPassState(RenderStage stage) {
    glEnable(GL_BLEND);
    glBlendEquation(GL_FUNC_ADD);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glDisable(GL_CULL_FACE);
    glDisable(GL_SCISSOR_TEST);
    glDepthMask(GL_FALSE);
    (stage == RenderStage::World ? glEnable : glDisable)(GL_DEPTH_TEST);
}

} // namespace

/// What is kept from one of a camera's frames to the next.
struct Renderer::CameraMemory {
    Weak<Camera> camera;
    std::vector<drawing::Item> items;
    drawing::WorldPainter painter;
};

// Asks GL for its limit, so the context must be current already. `_smoothSamples` has to stay
// declared before `_samples`, which is initialised from it.
Renderer::Renderer() : _smoothSamples(std::min(SmoothSamples, MostSamples())), _samples(_smoothSamples) {
    for (const RenderPasses::Entry& entry : RenderPasses::All()) {
        _passes.push_back({entry.stage, entry.create()});
    }
}

Renderer::~Renderer() = default;

void Renderer::DrawFrame() {
    _stats = {};
    // Drops the painters and items of cameras that are gone, before any are looked up this frame.
    std::erase_if(_cameras, [](const auto& memory) { return !memory->camera; });
    for (const Pass& entry : _passes) {
        Guarded("Preparing a render pass", [&] { entry.pass->Prepare(); });
    }

    const gl::Framebuffer& screen = Fitted(_screen, Screen::Size(), _samples);
    bool isScreenEmpty = true;
    for (const Ref<Camera>& camera : Camera::All()) {
        if (Ref<RenderTexture> texture = camera->TargetTexture()) {
            DrawCamera(*camera, Fitted(texture->_target, camera->PixelSize(), _smoothSamples), true);
            texture->_target->Resolve();
        } else {
            // Only the first camera on the screen gets true, and so clears the colours whatever
            // its background. Cameras with textures do not use up that turn.
            DrawCamera(*camera, screen, std::exchange(isScreenEmpty, false));
        }
    }
    if (isScreenEmpty) {
        screen.BindResolved();
        Clear(EmptyScreen);
    } else {
        // The samples must be resolved before the screen passes, which draw straight onto the
        // resolved picture.
        screen.Resolve();
        screen.BindResolved();
    }

    // On a 540 x 960 screen, pixel (270, 480) lands at clip (0, 0).
    Mat4 pixelsToClip = glm::ortho(0.0f, Screen::Size().x, 0.0f, Screen::Size().y);
    RunPasses(RenderStage::Screen, {screen.Width(), screen.Height(), nullptr, pixelsToClip, _stats});
}

void Renderer::CopyToWindow() const {
    if (_screen) {
        _screen->CopyToWindow();
    }
}

Bitmap Renderer::TakePicture() {
    DrawFrame();
    return _screen->Read();
}

void Renderer::SavePicture(const std::filesystem::path& pngFile) {
    TakePicture().SavePng(pngFile);
}

void Renderer::DrawCamera(Camera& camera, const gl::Framebuffer& target, bool isFirst) {
    CameraMemory& memory = MemoryOf(camera);
    drawing::View view{camera.WorldToClip(), camera.GetNode().Rotation(), camera.PixelSize(), camera.IsOrthographic()};
    GatherItems(camera.Layers(), memory.items);
    memory.painter.Prepare(memory.items, view, Sun::CurrentLighting(), camera.HasShadows(), _stats);

    target.Bind();
    // A later camera with background alpha 0 keeps the colours beneath it and clears only the
    // depth, so its meshes lie over the earlier picture.
    Clear(isFirst || camera.Background().a > 0 ? std::optional(camera.Background()) : std::nullopt);
    memory.painter.Draw(_stats);
    RunPasses(RenderStage::World, {target.Width(), target.Height(), &camera, view.toClip, _stats});
}

Renderer::CameraMemory& Renderer::MemoryOf(Camera& camera) {
    auto known = std::ranges::find_if(_cameras, [&](const auto& memory) { return memory->camera.Get() == &camera; });
    if (known != _cameras.end()) {
        return **known;
    }
    // Held by pointer, so a reference to one memory survives the vector growing.
    _cameras.push_back(std::make_unique<CameraMemory>());
    _cameras.back()->camera = camera;
    return *_cameras.back();
}

void Renderer::RunPasses(RenderStage stage, const PassContext& context) {
    for (const Pass& entry : _passes) {
        if (entry.stage == stage) {
            // Set anew for each pass, since the one before may have left any state behind.
            EnterPassState(stage);
            Guarded("Drawing a render pass", [&] { entry.pass->Draw(context); });
        }
    }
}

} // namespace engine
