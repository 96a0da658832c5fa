#pragma once

#include "engine/render/Lighting.h"
#include "engine/render/drawing/Movers.h"

namespace engine::drawing {

/// Soft shadows for an orthographic camera, at the price of one texture look-up a pixel.
///
/// Casters are flattened along the sun's rays onto the ground, into a map that holds how much of a spot is covered
/// (red) and how high the cover is (green). Such a map can be blurred, and still tells a roof from the floor below it.
/// The scenery's map is drawn only when the scenery changes; each frame adds the movers to the piece of it that is in
/// view.
class Shadows {
public:
    /// Declares `float ShadowAt(vec3 spot)` for a fragment shader; a spot is a position times `ToSpot()`.
    static const char* const ShaderFunction;

    Shadows();

    /// Leaves out what stands on another stage, far to the side of the view, which would stretch the map over both.
    void SetScenery(const std::vector<Item>& items, const View& view, const Lighting& lighting, RenderStats& stats);

    /// Starts a frame. Without `isWanted`, or for a camera that cannot see the ground, nothing is shadowed.
    void Begin(const View& view, const Lighting& lighting, bool isWanted);
    bool CanReachView(const Extent& caster) const { return _isOn && _mapView.Sees(caster); }
    void AddBlob(const Item& item, const View& view);
    void Finish(const Movers& movers, RenderStats& stats);

    const gl::Texture& Map() const { return _map->Colors(); }
    Mat4 ToSpot() const;

private:
    void BeginCasting(const gl::Framebuffer& target, const Mat4& toMap) const;
    void Blur(const gl::Framebuffer& sharp, const gl::Framebuffer& target, const gl::Texture* scenery,
              RenderStats& stats) const;

    gl::Shader _cast;
    gl::Shader _castInstanced;
    gl::Shader _blur;
    gl::VertexArray _noVertices;
    std::optional<gl::Framebuffer> _sceneryMap;
    std::optional<gl::Framebuffer> _moverMap;
    std::optional<gl::Framebuffer> _map;
    Mat4 _toSceneryMap{1};
    View _mapView;
    Vec3 _toSun{0, 1, 0};
    Geometry _blobs;
    DeviceMesh _blobMesh{gl::Usage::Stream};
    bool _isOn = false;
};

} // namespace engine::drawing
