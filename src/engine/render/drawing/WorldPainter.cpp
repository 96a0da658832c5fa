/*
 * Draws one camera's meshes in two steps. `Prepare` refreshes the scenery, which is reused between
 * frames, gathers the other items afresh as movers and draws the shadow maps. `Draw` then paints
 * the opaque batches and last the glass, from the view, lighting and batches that `Prepare`
 * stored, so `Prepare` must run first.
 */
#include "engine/render/drawing/WorldPainter.h"

#include <GLES3/gl3.h>

namespace engine::drawing {
namespace {

// All light is worked out at the corners; a pixel only chooses between sun and shade.
constexpr const char* LitVertex = R"(
uniform mat4 toClip;
uniform mat4 toSpot;
uniform vec3 toSun;
uniform vec3 sun;
uniform vec3 sky;
uniform vec3 horizon;
uniform float shadeRichness;
out vec4 lit;
out vec3 sunlight;
out vec3 spot;
void main() {
    vec4 world = WorldPosition();
    vec3 normal = WorldNormal();
    vec4 paint = Tinted();
    vec3 hue = paint.rgb / max(max(paint.r, paint.g), max(paint.b, 0.01));
    vec3 shade = mix(horizon, sky, normal.y) * mix(vec3(1.0), hue, shadeRichness);
    float glow = normalAndGlow.w;
    paint.rgb *= paint.a;
    sunlight = paint.rgb * (sun - shade) * clamp(dot(normal, toSun), 0.0, 1.0) * (1.0 - glow);
    lit = vec4(paint.rgb * mix(shade, vec3(1.0), glow) + sunlight, paint.a);
    spot = (toSpot * world).xyz;
    gl_Position = toClip * world;
})";

// The corners send the fully sunlit colour and the sun's part of it, so a shadow is a subtraction:
// lit 0.9 with sunlight 0.6 and a shadow of 0.5 gives 0.6.
const std::string LitFragmentMain = R"(
in vec4 lit;
in vec3 sunlight;
in vec3 spot;
out vec4 pixel;
void main() { pixel = vec4(lit.rgb - sunlight * ShadowAt(spot), lit.a); })";

gl::Shader LitShader(bool isInstanced) {
    return gl::Shader(DeviceMesh::ShaderInputs(isInstanced) + LitVertex, Shadows::ShaderFunction + LitFragmentMain);
}

} // namespace

WorldPainter::WorldPainter() : _shader(LitShader(false)), _instancedShader(LitShader(true)) {}

void WorldPainter::Prepare(const std::vector<Item>& items, const View& view, const Lighting& lighting, bool hasShadows,
                           RenderStats& stats) {
    glFrontFace(GL_CW);
    glDisable(GL_SCISSOR_TEST);
    // `Update` stands left of the `||` so that it runs each time, and the sun is compared before
    // `_lighting` is overwritten below.
    _areSceneryShadowsStale |= _scenery.Update(items, view) || lighting.toSun != _lighting.toSun;
    _view = view;
    _lighting = lighting;
    // The flag is cleared only when shadows are on, so a change made while they are off still
    // redraws the scenery's shadows later.
    if (hasShadows && std::exchange(_areSceneryShadowsStale, false)) {
        _shadows.SetScenery(_scenery.Items(), view, lighting, stats);
    }

    // `GatherMovers` asks the shadows what can reach the view and hands them blobs, so it has to
    // run between `Begin` and `Finish`.
    _shadows.Begin(view, lighting, hasShadows);
    GatherMovers(items);
    _shadows.Finish(_movers, stats);
}

void WorldPainter::Draw(RenderStats& stats) const {
    glEnable(GL_DEPTH_TEST);
    glDepthFunc(GL_LEQUAL);
    glDepthMask(GL_TRUE);
    glEnable(GL_CULL_FACE);
    glDisable(GL_BLEND);
    _shadows.Map().Bind();

    Use(_instancedShader);
    _movers.DrawInstanced(Movers::Which::All, stats);
    Use(_shader);
    _movers.DrawMerged(Movers::Which::All, stats);
    _scenery.Draw(_view, stats);

    // Glass is still hidden by nearer opaque meshes but writes no depth, so it cannot hide other
    // glass. The blend expects the colours that the vertex shader has multiplied by alpha.
    glDepthMask(GL_FALSE);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    _movers.DrawGlass(stats);
}

void WorldPainter::GatherMovers(const std::vector<Item>& items) {
    _movers.Begin();
    for (const Item& item : items) {
        Extent extent = item.mesh->GetExtent().Transformed(item.matrix);
        bool isInView = _view.Sees(extent);
        if (isInView) {
            _movers.AddGlass(item);
        }
        // A caster outside the view still counts when its shadow can fall into it. Glass was
        // handed over above, before the scenery check, because items that the scenery holds are
        // skipped here.
        bool isNeeded = isInView || (item.shadow == Shadow::Cast && _shadows.CanReachView(extent));
        if (!isNeeded || _scenery.Holds(item)) {
            continue;
        }
        _movers.Add(item, _view);
        if (item.shadow == Shadow::Blob) {
            _shadows.AddBlob(item, _view);
        }
    }
    _movers.Finish(_view);
}

void WorldPainter::Use(const gl::Shader& shader) const {
    shader.Use();
    shader.Set("toClip", _view.toClip);
    shader.Set("toSpot", _shadows.ToSpot());
    shader.Set("toSun", _lighting.toSun * Lighting::SunWrap);
    shader.Set("shadeRichness", Lighting::ShadeRichness);
    shader.Set("sun", _lighting.sun);
    shader.Set("sky", _lighting.sky);
    shader.Set("horizon", _lighting.horizon);
}

} // namespace engine::drawing
