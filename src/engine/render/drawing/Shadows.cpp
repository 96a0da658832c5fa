/*
 * Draws casters into maps of cover and height, blurs them, and gives the main pass a map and a
 * matrix to look shadows up with. SetScenery makes the lasting map of the scenery. In each frame
 * Begin fixes the area and size of the frame's map, AddBlob gathers simple casters, and Finish
 * draws these with the movers and mixes in the scenery. Map and ToSpot belong to that frame only
 * after Finish.
 */
#include "engine/render/drawing/Shadows.h"

#include <GLES3/gl3.h>
#include <glm/ext/matrix_transform.hpp>

namespace engine::drawing {
namespace {

constexpr float HighestCaster = 24; ///< The height that fills the green channel.
constexpr float LowestCaster = 0.12f;
constexpr float HighestReceiver = 8; ///< Up to here, a surface at the picture's edge still finds its spot in the map.
constexpr float SceneryTexelsPerUnit = 14;
constexpr float LargestSceneryMap = 2048;
constexpr float SceneryMargin = 1;
constexpr float FarthestScenery = 400; ///< From the line of sight.
constexpr float MapTexelsPerPixel = 0.6f;
constexpr float LargestMap = 1100;
constexpr float BlobHeight = 0.6f;
constexpr float SmallestRoundBlobPixels = 30;

const std::string CastVertex = fmt::format(R"(
uniform mat4 toMap;
out float height;
void main() {{
    vec4 world = WorldPosition();
    height = world.y / {:.1f};
    gl_Position = toMap * world;
}})",
                                           HighestCaster);

// The step clears both channels below a height of 0.12, so that things flat on the ground cast
// nothing.
const std::string CastFragment = fmt::format(R"(
in float height;
out vec4 cover;
void main() {{ cover = vec4(1.0, height, 0.0, 0.0) * step({:.4f}, height); }})",
                                             LowestCaster / HighestCaster);

// The vertex numbers 0, 1 and 2 give uv (0, 0), (2, 0) and (0, 2), one triangle that covers the
// whole target without a vertex buffer.
constexpr const char* BlurVertex = R"(
uniform mat4 toScenery;
out vec2 uv;
out vec2 sceneryUv;
void main() {
    uv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
    sceneryUv = (toScenery * gl_Position).xy * 0.5 + 0.5;
})";

// Averages four diagonal neighbours, then takes the larger of that and the scenery for each
// channel, so overlapping shadows do not add up.
constexpr const char* BlurFragment = R"(
uniform sampler2D sharp;
uniform sampler2D scenery;
uniform float sceneryShare;
uniform vec2 texel;
in vec2 uv;
in vec2 sceneryUv;
out vec4 cover;
void main() {
    vec2 across = vec2(texel.x, -texel.y);
    vec2 sum = texture(sharp, uv + texel).rg + texture(sharp, uv - texel).rg +
               texture(sharp, uv + across).rg + texture(sharp, uv - across).rg;
    cover = vec4(max(sum * 0.25, texture(scenery, sceneryUv).rg * sceneryShare), 0.0, 0.0);
})";

/// Slides a point along the sun's rays onto the ground.
Mat4 Flattening(Vec3 toSun) {
    Mat4 flatten(1);
    // With a sun direction of (0.6, 0.8, 0), a point 4 units up moves by -0.6 / 0.8 * 4 = -3 along
    // x. The lower bound of 0.1 keeps a sun near the horizon from stretching shadows without
    // limit.
    flatten[1] = Vec4(-toSun.x, 0, -toSun.z, 0) / std::max(toSun.y, 0.1f);
    return flatten;
}

/// Maps a rectangle of (x, y) to clip space, and drops depth.
Mat4 Fitting(Vec2 min, Vec2 max) {
    // The translation applies first. For a range from 2 to 6, the middle 4 goes to 0 and the ends
    // go to -1 and 1. The range must not be empty, which the callers ensure by padding it.
    return glm::translate(glm::scale(Mat4(1), Vec3(2.0f / (max - min), 0)), Vec3((min + max) * -0.5f, 0));
}

/// A matrix to a map, as one from the ground's (x, z, 0) that can be inverted.
Mat4 FromGround(const Mat4& toMap) {
    // The height column is dropped, as it is 0 on the ground, and a unit z column takes its place.
    // Without that the matrix would be singular, because flattening and fitting both lose a
    // dimension.
    return Mat4(toMap[0], toMap[2], Vec4(0, 0, 1, 0), toMap[3]);
}

void KeepSunlitCasters(Geometry& geometry, Vec3 toSun) {
    std::vector<std::uint32_t> kept;
    for (auto corner = geometry.indices.begin(); corner != geometry.indices.end(); corner += 3) {
        Vec3 a = geometry.vertices[corner[0]].position;
        Vec3 b = geometry.vertices[corner[1]].position;
        Vec3 c = geometry.vertices[corner[2]].position;
        // A triangle counts as soon as its highest corner rises above the limit. Those turned away
        // from the sun are dropped, as the sunlit side of a closed body already casts its whole
        // shadow.
        if (std::max({a.y, b.y, c.y}) > LowestCaster && glm::dot(FaceNormal(a, b, c), toSun) > 0) {
            kept.insert(kept.end(), corner, corner + 3);
        }
    }
    geometry.indices = std::move(kept);
}

void Resize(std::optional<gl::Framebuffer>& map, Vec2 wanted) {
    // Sizes are cut to whole texels and are at least 1. The map is made anew only when its size
    // changes, and then loses its content.
    glm::ivec2 size(glm::max(wanted, 1.0f));
    if (!map || map->Width() != size.x || map->Height() != size.y) {
        map.emplace(size.x, size.y);
    }
}

void Clear(const gl::Framebuffer& map) {
    // The map stays bound, and BeginCasting relies on that to draw into it.
    map.Bind();
    glClearColor(0, 0, 0, 0);
    glClear(GL_COLOR_BUFFER_BIT);
}

} // namespace

// The cover must lie 0.2 to 0.45 units above a surface to shade it, which keeps a surface from shading itself.
const char* const Shadows::ShaderFunction = R"(
uniform sampler2D shadowMap;
float ShadowAt(vec3 spot) {
    vec2 cover = texture(shadowMap, spot.xy).rg;
    return clamp((cover.g - cover.r * (spot.z + 0.0083)) * 96.0, 0.0, cover.r);
})";

Shadows::Shadows()
    : _cast(DeviceMesh::ShaderInputs(false) + CastVertex, CastFragment),
      _castInstanced(DeviceMesh::ShaderInputs(true) + CastVertex, CastFragment),
      _blur(BlurVertex, BlurFragment) {}

void Shadows::SetScenery(const std::vector<Item>& items, const View& view, const Lighting& lighting,
                         RenderStats& stats) {
    // The middle of clip space, taken back to the world, is a point on the line of sight.
    const Vec3 middle = Transformed(glm::inverse(view.toClip), Vec3(0));
    const Vec3 sight = view.rotation * Vec3(0, 0, 1);
    Geometry casters;
    for (const Item& item : items) {
        // Because the sight has length 1, the length of this cross product is the distance from
        // that line.
        const float offSight = glm::length(glm::cross(Vec3(item.matrix[3]) - middle, sight));
        if (item.shadow == Shadow::Cast && (!view.isOrthographic || offSight < FarthestScenery)) {
            casters.Append(item.mesh->GetLooks().near, item.matrix);
        }
    }
    KeepSunlitCasters(casters, lighting.toSun);
    if (casters.IsEmpty()) {
        // Without this, Finish would go on mixing in the shadows of scenery that is gone.
        _sceneryMap.reset();
        return;
    }

    // Turns (x, y, z) into (x, z, 0), so that the extent's x and y below are the ground's x and z.
    const Mat4 fromAbove(Vec4(1, 0, 0, 0), Vec4(0), Vec4(0, 1, 0, 0), Vec4(0, 0, 0, 1));
    Mat4 toGround = fromAbove * Flattening(lighting.toSun);
    Extent ground;
    // Going by index leaves out vertices whose triangles were dropped, which would widen the map
    // for nothing.
    for (std::uint32_t index : casters.indices) {
        ground.Add(Transformed(toGround, casters.vertices[index].position));
    }
    Vec2 min = Vec2(ground.min) - SceneryMargin;
    Vec2 max = Vec2(ground.max) + SceneryMargin;
    _toSceneryMap = Fitting(min, max) * toGround;
    // A side of 100 units gets 1400 texels. One of 200 would need 2800 and is held at 2048, so
    // large scenery gets coarser shadows.
    Resize(_sceneryMap, glm::min((max - min) * SceneryTexelsPerUnit, LargestSceneryMap));

    gl::Framebuffer sharp(_sceneryMap->Width(), _sceneryMap->Height());
    DeviceMesh mesh;
    mesh.Upload(casters);
    BeginCasting(sharp, _toSceneryMap);
    mesh.Draw(stats);
    Blur(sharp, *_sceneryMap, nullptr, stats);
}

void Shadows::Begin(const View& view, const Lighting& lighting, bool isWanted) {
    constexpr float FlattestLookDown = -0.1f;
    // The forward direction must point down by about 6 degrees or more, as the map is laid out by
    // what the view shows of the ground.
    _isOn = isWanted && view.isOrthographic && (view.rotation * Vec3(0, 0, 1)).y < FlattestLookDown;
    _toSun = lighting.toSun;
    _blobs.Clear();

    Mat4 toClip = view.toClip * Flattening(_toSun);
    // This is how far, in clip space, the ground spot that a surface 8 units up looks up lies from
    // where that surface itself appears.
    Vec2 reach = Vec2(toClip[1] - view.toClip[1]) * HighestReceiver;
    // The map covers the picture widened by that shift. A reach of (0.3, -0.2) gives -1 to 1.3
    // across and -1.2 to 1 upwards.
    _mapView.toClip = Fitting(glm::min(reach, 0.0f) - 1.0f, glm::max(reach, 0.0f) + 1.0f) * toClip;

    // A view 1600 pixels wide gets 960 texels. At 1920, the limit of 1100 lowers the scale to
    // about 0.57.
    float scale = std::min(MapTexelsPerPixel, LargestMap / std::max(view.pixelSize.x, view.pixelSize.y));
    _mapView.pixelSize = _isOn ? view.pixelSize * scale : Vec2(1);
}

void Shadows::AddBlob(const Item& item, const View& view) {
    if (!_isOn) {
        return;
    }
    const Extent& own = item.mesh->GetExtent();
    int sides = view.PixelSizeOf(own.Transformed(item.matrix)) < SmallestRoundBlobPixels ? 4 : 8;
    Vec3 half = own.Size() * 0.55f;

    // It hovers towards the sun, so that its shadow falls just beside the feet.
    Vec3 hover = Vec3(_toSun.x * 0.7f, _toSun.y, _toSun.z * 0.7f) * (BlobHeight / _toSun.y);
    // The corners form a fan around the first one, so 4 sides give 2 triangles and 8 give 6.
    auto first = static_cast<std::uint32_t>(_blobs.vertices.size());
    for (int side = 0; side < sides; ++side) {
        float angle = glm::radians(360.0f * side / sides);
        Vec3 corner(own.Center().x + half.x * std::sin(angle), 0, own.Center().z + half.z * std::cos(angle));
        // The hover lifts each corner by 0.6, well above the height below which the cast shader
        // clears.
        _blobs.vertices.emplace_back().position = Transformed(item.matrix, corner) + hover;
        if (side >= 2) {
            _blobs.indices.insert(_blobs.indices.end(), {first, first + side - 1, first + side});
        }
    }
}

void Shadows::Finish(const Movers& movers, RenderStats& stats) {
    Resize(_map, _mapView.pixelSize);
    // The main pass reads the map even when shadows are off, so it must exist, and an empty one
    // shades nothing.
    if (!_isOn) {
        Clear(*_map);
        return;
    }
    Resize(_moverMap, _mapView.pixelSize);
    _blobMesh.Upload(_blobs);

    BeginCasting(*_moverMap, _mapView.toClip);
    _blobMesh.Draw(stats);
    movers.DrawMerged(Movers::Which::ShadowCasters, stats);
    // Only the shader changes for the instances; the target and the blending set by BeginCasting
    // still hold.
    _castInstanced.Use();
    _castInstanced.Set("toMap", _mapView.toClip);
    movers.DrawInstanced(Movers::Which::ShadowCasters, stats);
    Blur(*_moverMap, *_map, _sceneryMap ? &_sceneryMap->Colors() : nullptr, stats);
}

Mat4 Shadows::ToSpot() const {
    Mat4 toSpot = glm::scale(glm::translate(Mat4(1), Vec3(0.5f, 0.5f, 0)), Vec3(0.5f)) * _mapView.toClip;
    // Fitting has emptied the z row, so it is free to carry the height on the scale of the green
    // channel: 12 units up gives 0.5.
    toSpot[1].z = 1 / HighestCaster;
    return toSpot;
}

void Shadows::BeginCasting(const gl::Framebuffer& target, const Mat4& toMap) const {
    Clear(target);
    glDisable(GL_DEPTH_TEST);
    glEnable(GL_CULL_FACE);
    glEnable(GL_BLEND);
    // Keeping the maximum leaves the highest cover in each texel whatever the drawing order, so no
    // depth test is needed.
    glBlendEquation(GL_MAX);
    _cast.Use();
    _cast.Set("toMap", toMap);
}

void Shadows::Blur(const gl::Framebuffer& sharp, const gl::Framebuffer& target, const gl::Texture* scenery,
                   RenderStats& stats) const {
    constexpr float ReachTexels = 0.7f;
    target.Bind();
    // The blur must replace what the target holds, not blend with it, and the maximum must not
    // leak into later drawing.
    glBlendEquation(GL_FUNC_ADD);
    glDisable(GL_BLEND);
    glDisable(GL_CULL_FACE);
    (scenery ? *scenery : sharp.Colors()).Bind(1);
    sharp.Colors().Bind(0);

    _blur.Use();
    _blur.Set("scenery", 1);
    // Without scenery the sharp map is bound in its place, and a share of 0 cancels it.
    _blur.Set("sceneryShare", scenery ? 1.0f : 0.0f);
    _blur.Set("texel", ReachTexels / Vec2(sharp.Width(), sharp.Height()));
    // Leads from this map's clip space back to the ground, and from there into the scenery's map.
    _blur.Set("toScenery", scenery ? FromGround(_toSceneryMap) * glm::inverse(FromGround(_mapView.toClip)) : Mat4(1));
    _noVertices.Draw(0, 3);
    stats.CountDrawCall(1);
}

} // namespace engine::drawing
