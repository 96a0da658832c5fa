/*
 * Tints and greys the picture that a camera has drawn. Each draw looks for an active effect with a
 * material, blits the target into a texture, then covers the target with a triangle that samples
 * it. The copy is needed because GL does not define reading a texture while drawing into it.
 */
#include "engine/render/Camera.h"
#include "engine/render/ImageEffect.h"
#include "engine/render/RenderPass.h"
#include "engine/render/gl/Gl.h"

#include <GLES3/gl3.h>

#include <optional>

namespace engine {
namespace {

// Needs no vertex buffer: indices 0, 1 and 2 give clip corners (-1, -1), (3, -1) and (-1, 3),
// which cover the whole target.
constexpr const char* VertexSource = R"(
out vec2 point;
void main() {
    point = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(point * 2.0 - 1.0, 0.0, 1.0);
})";

// Colours are premultiplied, so `tint.a` scales all four channels. Pure red at grey 1 becomes
// 0.299 in each channel before the tint.
constexpr const char* FragmentSource = R"(
uniform sampler2D picture;
uniform vec4 tint;
uniform float grey;
in vec2 point;
out vec4 color;
void main() {
    vec4 seen = texture(picture, point);
    vec3 greyed = vec3(dot(seen.rgb, vec3(0.299, 0.587, 0.114)));
    color = vec4(mix(seen.rgb, greyed, grey) * tint.rgb, seen.a) * tint.a;
})";

/// Copies what a camera has drawn, and draws it back through its effect's material as one triangle over the target.
class ImageEffectPass : public RenderPass {
public:
    void Draw(const PassContext& context) override {
        const Ref<ImageEffect> effect = context.camera->GetComponent<ImageEffect>();
        const Ref<Material> material = effect && effect->IsActiveAndEnabled() ? effect->GetMaterial() : nullptr;
        if (!material) {
            return;
        }
        CopyTarget(context.width, context.height);

        // Blending would lay the result over the old picture, and the depth test would reject it
        // behind nearer meshes.
        glDisable(GL_BLEND);
        glDisable(GL_DEPTH_TEST);
        _shader.Use();
        _shader.Set("picture", 0);
        _shader.Set("tint", Vec4(material->color.r, material->color.g, material->color.b, material->color.a));
        _shader.Set("grey", material->grey);
        _copy->Colors().Bind();
        _triangle.Draw(0, 3);
        context.stats.CountDrawCall(1);
    }

private:
    void CopyTarget(int width, int height) {
        // Remembered first, since both bindings change below and the triangle must land in this
        // target.
        GLint target = 0;
        glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &target);
        if (!_copy || _copy->Width() != width || _copy->Height() != height) {
            _copy.emplace(width, height);
        }
        _copy->Bind();
        glBindFramebuffer(GL_READ_FRAMEBUFFER, target);
        glBlitFramebuffer(0, 0, width, height, 0, 0, width, height, GL_COLOR_BUFFER_BIT, GL_NEAREST);
        glBindFramebuffer(GL_FRAMEBUFFER, target);
    }

    gl::Shader _shader{VertexSource, FragmentSource};
    gl::VertexArray _triangle;
    std::optional<gl::Framebuffer> _copy;
};

/// After everything else that a camera draws.
const bool isRegistered = RenderPasses::Register<ImageEffectPass>(RenderStage::World, 1000);

} // namespace
} // namespace engine
