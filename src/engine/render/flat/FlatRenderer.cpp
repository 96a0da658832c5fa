/*
 * Draws the list that a pass has filled. `Begin` empties and lends the list, and `Draw` copies new
 * atlas pixels into page textures, streams the vertices and indices, and issues the batches in
 * order, each with its own scissor, shader and texture. Blending and depth testing are left as the
 * caller set them.
 */
#include "engine/render/flat/FlatRenderer.h"

#include <GLES3/gl3.h>
#include <fmt/core.h>

#include <string>

namespace engine {
namespace {

// No code here sets the `picture` sampler, which therefore keeps GL's default unit 0, so this
// value has to stay 0.
constexpr int PictureUnit = 0;
constexpr int MaskUnit = 1;

// Positions arrive already divided by w. Colour and effect can be flat because `DrawList::Append`
// gives all corners of a polygon the same values.
constexpr const char* VertexSource = R"(
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
layout(location = 3) in vec3 effect;
out vec2 vUv;
flat out vec4 vColor;
flat out vec3 vEffect;
void main() {
    gl_Position = vec4(position, 1.0);
    vUv = uv;
    vColor = color;
    vEffect = effect;
})";

// One texture read and no branches, since a software rasteriser runs this for every pixel of every panel.
constexpr const char* FragmentSource = R"(
const vec4 PaleGrey = vec4(0.24, 0.47, 0.09, 0.2);
uniform sampler2D picture;
in vec2 vUv;
flat in vec4 vColor;
flat in vec3 vEffect;
out vec4 result;
#ifdef MASKED
uniform sampler2D maskPage;
uniform vec3 maskX;
uniform vec3 maskY;
uniform vec2 cuts[4];
uniform vec2 cutUvs[4];
uniform float cutsOut;
float Coverage() {
    vec3 pixel = vec3(gl_FragCoord.xy, 1.0);
    vec2 point = vec2(dot(maskX, pixel), dot(maskY, pixel));
    vec2 uv = cutUvs[0];
    for (int i = 0; i < 3; ++i) {
        uv += (cutUvs[i + 1] - cutUvs[i]) * clamp((point - cuts[i]) / max(cuts[i + 1] - cuts[i], 0.001), 0.0, 1.0);
    }
    vec2 within = step(cuts[0], point) * step(point, cuts[3]);
    return abs(cutsOut - texture(maskPage, uv).a * within.x * within.y);
}
#endif
void main() {
    vec4 texel = texture(picture, vUv);
    float letter = clamp(texel.a * vEffect.y + vEffect.z, 0.0, 1.0);
    result = (vEffect.y > 0.0 ? vec4(letter) : texel) * vColor;
    result.rgb = mix(result.rgb, vec3(dot(result, PaleGrey)), vEffect.x);
#ifdef MASKED
    result *= Coverage();
#endif
})";

} // namespace

// Both shaders come from one fragment source; the define adds the mask lookup, so unmasked batches
// do not pay for a second texture read.
FlatRenderer::FlatRenderer()
    : _plainShader(VertexSource, FragmentSource),
      _maskedShader(VertexSource, std::string("#define MASKED\n") + FragmentSource) {
    // The numbers are the `layout` locations and component counts of `VertexSource` and must
    // change with it and with `FlatVertex`. Normalized bytes reach the shader as 0 to 1.
    _triangles.SetVertices(_vertices, sizeof(FlatVertex),
                           {{0, 3, offsetof(FlatVertex, position)},
                            {1, 2, offsetof(FlatVertex, uv)},
                            {2, 4, offsetof(FlatVertex, color), gl::Attribute::NormalizedBytes},
                            {3, 3, offsetof(FlatVertex, effect)}});
    _triangles.SetIndices(_indices);
    // A uniform belongs to the program in use, so `Use` comes first. The value stays with the
    // program and is set just once.
    _maskedShader.Use();
    _maskedShader.Set("maskPage", MaskUnit);
}

DrawList& FlatRenderer::Begin(const PassContext& context) {
    _list.Begin(Vec2(context.width, context.height));
    return _list;
}

void FlatRenderer::Draw(RenderStats& stats) {
    // This runs even without batches, since a picture may have been placed in the atlas for a mask
    // with nothing drawn under it.
    UploadAtlas();
    if (_list.Batches().empty()) {
        return;
    }
    _vertices.Upload(_list.Vertices());
    _indices.Upload(_list.Indices());
    glEnable(GL_SCISSOR_TEST);
    for (const FlatBatch& batch : _list.Batches()) {
        Apply(batch.state);
        _triangles.DrawIndexed(batch.firstIndex, batch.indexCount);
        stats.CountDrawCall(batch.indexCount / 3);
    }
    glDisable(GL_SCISSOR_TEST);
}

void FlatRenderer::UploadAtlas() {
    for (const AtlasUpload& upload : _list.Atlas().TakeUploads()) {
        // Pages are added on demand and kept when the atlas starts afresh; its new pictures then
        // overwrite the old pixels.
        while (int(_pages.size()) <= upload.page) {
            _pages.emplace_back(FlatAtlas::PagePixels, FlatAtlas::PagePixels);
        }
        _pages[upload.page].Update(upload.x, upload.y, upload.width, upload.height, upload.bytes.data());
    }
}

void FlatRenderer::Apply(const FlatBatch::State& state) {
    // GL wants a corner and a size where the clip holds two corners: 10, 20, 110, 70 becomes 10,
    // 20, 100, 50.
    glScissor(state.clip.x, state.clip.y, state.clip.z - state.clip.x, state.clip.w - state.clip.y);
    if (state.mask >= 0) {
        UseMask(_list.Masks()[state.mask]);
    } else {
        _plainShader.Use();
    }
    // The unit is chosen after `UseMask`, which binds a page to another one.
    glActiveTexture(GL_TEXTURE0 + PictureUnit);
    glBindTexture(GL_TEXTURE_2D, state.texture != 0 ? state.texture : _pages[state.page].Name());
}

void FlatRenderer::UseMask(const FlatMask& mask) {
    _maskedShader.Use();
    _pages[mask.region.page].Bind(MaskUnit);
    const glm::mat3& from = mask.fromPixel;
    // glm stores columns, so this collects the first row, and the shader gets the mask's x as one
    // dot product with (x, y, 1).
    _maskedShader.Set("maskX", Vec3(from[0].x, from[1].x, from[2].x));
    _maskedShader.Set("maskY", Vec3(from[0].y, from[1].y, from[2].y));
    // `Coverage` takes the distance from this value, so 1 turns the mask round: an opaque point
    // gives 0, and a point outside the bounds gives 1.
    _maskedShader.Set("cutsOut", mask.isCutOut ? 1.0f : 0.0f);
    // The shader adds up the three spans between cuts. With cuts at 0, 10, 20 and 30, a point at
    // 15 takes the first span whole, half of the second and none of the third.
    for (size_t i = 0; i < mask.slices.positions.size(); ++i) {
        _maskedShader.Set(fmt::format("cuts[{}]", i).c_str(), mask.slices.positions[i]);
        _maskedShader.Set(fmt::format("cutUvs[{}]", i).c_str(), mask.region.UvAt(mask.slices.fractions[i]));
    }
}

} // namespace engine
